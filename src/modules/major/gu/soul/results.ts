import { AttrRows, ResultPopup, writeIn } from '@/component';
import { skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import type { GuMuSoulStageTemplate } from '@/conf/gu/gu';
import { drawPicture, Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { soulLines, totalsOf } from './totalsOf';

const WIDTH = 560;
const MEDAL = 150;
const ARROW = { width: 60, height: 40 };

export interface SoulLevelUp {
  oldTem: GuMuSoulStageTemplate;
  newTem: GuMuSoulStageTemplate;
}

/** A level of the soul is finished: what it has brought. */
export class GuMuSoulLevelUpView extends ResultPopup {
  constructor(private readonly context: SoulLevelUp) {
    super({ title: '突破成功', earlyTap: 'ignore', count: 'atOnce' });
  }

  override createChildren(): void {
    super.createChildren();
    const { oldTem, newTem } = this.context;
    const medals = new Sprite().size(WIDTH, MEDAL);
    [oldTem, newTem].forEach(({ level }, i) => {
      drawPicture(medals.graphics, `ui/gu/soul_on_${level}.png`, 60 + i * (WIDTH - MEDAL - 120), 0, MEDAL, MEDAL);
    });
    const [x, y] = [(WIDTH - ARROW.width) / 2, (MEDAL - ARROW.height) / 2];
    drawPicture(medals.graphics, skinUrl('riseArrow'), x, y, ARROW.width, ARROW.height);
    const rows = new AttrRows({ width: WIDTH, columns: 2 });
    rows.setData(soulLines(oldTem));
    this.stack(medals, rows);
  }
}

/** The soul has reached another stage, and her figure has changed. */
export class GuMuSoulUpgradeView extends ResultPopup {
  constructor() {
    super({ frame: 'stage', title: '化靈突破', quality: 4 });
  }

  override createChildren(): void {
    super.createChildren();
    const { guMu } = GameData.guData;
    const creature = this.figure.addChild(new Image(AssetsUtil.getGuMuSoulUrl(guMu.getGuMuAssetsId())));
    creature.pivot(320, 420).scale(0.62);
    const text = new Sprite().size(WIDTH, 46);
    const stage = GameResource.fill('蠱母化靈晉升至<#y>{0}階<#n>', guMu.guMuSoulStage);
    writeIn(text, stage, { on: 'dark', font: 'title', size: 30, align: 'center', color: onDark.text });
    const rows = new AttrRows({ width: WIDTH, dark: true, columns: 2 });
    rows.setData(soulLines(totalsOf(guMu.getGuMuSoulTemplate())));
    this.stack(text, rows);
  }
}
