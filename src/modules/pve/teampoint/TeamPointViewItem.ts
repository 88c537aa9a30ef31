import { ItemViewWithRateV_88_80, ListCell, writeIn } from '@/component';
import type { ItemSource } from '@/component/item/shown';
import type { Named } from '@/component/layout';
import { skins } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink, onDark, onPaper } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { Dispatcher, measureTextWidth } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { TeamPoint } from '@/model/meta/trial/TeamPoint';
import { GameResource } from '@/utils/GameResource';
import type layout from './TeamPointViewItem.layout';

/** An item that stands for soul equipment. */
const SOUL = 398;
const LOCK = { size: 26, height: 46, margin: 30, gap: 6 };
const TAG = { x: 398, y: 12, width: 58, height: 28 };
const CENTERED = { align: 'center', valign: 'middle' } as const;

const isSoul = (award: unknown) => award instanceof AwardItem && award.getTemplate()?.category === SOUL;

/** An award of a stage. A tap on a soul raises "E_CLICK" with it, in place of the tooltip. */
export class TeamPointViewItemRenderer extends ItemViewWithRateV_88_80 {
  override onClick(): void {
    if (isSoul(this.item)) Dispatcher.dispatch(this, 'E_CLICK', this.item);
  }

  protected override tooltipOf(award: ItemSource): unknown {
    return isSoul(award) ? null : super.tooltipOf(award);
  }
}

export interface TeamPointViewItem extends Named<typeof layout> {}

/** A stage of a cave. Its button raises "E_ATTACK" with it. */
export class TeamPointViewItem extends ListCell<TeamPoint> {
  constructor() {
    super();
    this.createView('TeamPointViewItem');
    this.awardList.itemRender = TeamPointViewItemRenderer;
    this.attackBtn.on('click', this, () => Dispatcher.dispatch(this, 'E_ATTACK', this.dataSource));
  }

  protected draw(point: TeamPoint): void {
    const { showItems, ...template } = point.getTemplate();
    const { name, level } = point.getTemplate().getPvePointTemplate();
    this.name = `stage${template.id}`;
    this.awardList.array = showItems;
    writeIn(this.levelBox, GameResource.fill('{0}　魔物等級：<#o>{1}<#n>', name, level), {
      font: 'title',
      size: 24,
    });
    const [text, color] = point.pass ? ['已通關', onPaper.soft] : ['首次不消耗次數', onPaper.good];
    writeIn(this.passBox, text, { color, align: 'right' });
    this.attackBtn.disabled = !point.unlock;
    this.drawMask(point);
  }

  private drawMask(point: TeamPoint): void {
    const { graphics, width, height } = this.maskView;
    graphics.clear();
    if (point.unlock) {
      // The farthest that the player may fight.
      if (point.getNextPoint()?.unlock) return;
      const { x, y, ...tag } = TAG;
      TextureUtil.drawSkin(graphics, 'levelTag', x, y, tag.width, tag.height);
      const style = { ...CENTERED, font: 'body', size: 19, color: onDark.number } as const;
      graphics.fillText('推薦', x + tag.width / 2, y + tag.height / 2, style);
      return;
    }
    const { size, margin, gap, ...strip } = LOCK;
    const text = lockText(point);
    const textWidth = measureTextWidth(text, 24, 'title');
    const whole = 2 * margin + size + gap + textWidth;
    const [x, y] = [(width - whole) / 2, (height - strip.height) / 2];
    graphics.drawRect(2, 2, width - 4, height - 4, ink[900], null, 0, 0.55);
    TextureUtil.drawSkin(graphics, 'plate', x, y, whole, strip.height);
    const lock = (size * skins.lock.height) / skins.lock.width;
    TextureUtil.drawSkin(graphics, 'lock', x + margin, y + (strip.height - lock) / 2, size, lock);
    const style = { font: 'title', size: 24, color: gold[100], valign: 'middle' } as const;
    graphics.fillText(text, x + margin + size + gap, y + strip.height / 2, style);
  }
}

function lockText(point: TeamPoint): string {
  const { level, pre } = point.getTemplate();
  if (!level) return '通關上一關卡開啟';
  const isNext = !pre || GameData.teamPointData.isTeamPointPass(pre);
  return GameResource.fill(isNext ? '達到{0}級開啟' : '通關上一關卡並達到{0}級開啟', level);
}
