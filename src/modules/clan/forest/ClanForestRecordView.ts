import { RecordRow, type RichLine } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { drawLine } from '@/component/list/lines';
import { GameConfig } from '@/conf/GameConfig';
import type { ClanForest, ClanForestRecord } from '@/model/meta/clan/ClanForest';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './ClanForestRecordView.layout';

const [WIDTH, HEIGHT] = [624, 62];
const [BOSS, MONSTER] = ['#F16000', '#B62AD4'];

/** Who has done what to which monster. */
class ClanForestRecordViewItem extends RecordRow<ClanForestRecord, RichLine> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected describe({ name, profileId, pointId, die, hurt = 0 }: ClanForestRecord): RichLine {
    const template = GameConfig.getClanForestPointTemplate(pointId);
    const point = GameConfig.getPvePointTemplate(template?.pointId ?? 0);
    const scene = GameConfig.getPveSceneTemplate(point?.scene ?? 0);
    if (!template || !point || !scene) return '';
    const who = GameData.profile.isSelf(name, profileId) ? '我' : name;
    const values = [who, scene.name, template.boss ? BOSS : MONSTER, point.name];
    return die
      ? ['<#b>{0}<#n>在<#o>{1}<#n>中擊敗了<{2}>{3}<#n>', ...values]
      : ['<#b>{0}<#n>在<#o>{1}<#n>中對<{2}>{3}<#n>造成了{4}點傷害', ...values, hurt];
  }

  protected draw(line: RichLine): void {
    const { graphics, width } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'row', 0, 0, width, HEIGHT);
    drawLine(graphics, line, 22, HEIGHT / 2, { width: width - 44 });
  }
}

export interface ClanForestRecordView extends Named<typeof layout> {}

export class ClanForestRecordView extends AbstractPopup {
  constructor(private readonly forest: ClanForest) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.recordList.itemRender = ClanForestRecordViewItem;
  }

  drawRecordList(): void {
    const { recordList } = this.forest;
    this.recordList.array = recordList;
    this.nothingView.visible = !recordList.length;
  }
}
