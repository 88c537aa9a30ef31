import { attrLines, CardTooltip, CellView } from '@/component';
import type { ClanGuardTemplate } from '@/conf/clan/clan';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { AssetsUtil } from '@/media/AssetsUtil';
import { ClanGuard } from '@/model/meta/clan/ClanGuard';
import { GameResource } from '@/utils/GameResource';

/** A beast, or a kind of which the clan may have none. */
export type GuardSource = ClanGuard | ClanGuardTemplate;

export const kindOf = (source: GuardSource): ClanGuardTemplate =>
  source instanceof ClanGuard ? source.getTemplate() : source;

export const headUrl = ({ id }: ClanGuardTemplate): string => AssetsUtil.getClanImgUrl(`guard/head_${id}.png`);
export const bodyUrl = ({ id }: ClanGuardTemplate): string => AssetsUtil.getClanImgUrl(`guard/body_${id}.png`);

/** The head of a beast with its stars, and its level where it has one. */
export class GuardView extends CellView<GuardSource> {
  constructor(cellSize = 104, contentSize = 96) {
    super(cellSize, contentSize);
    this.tooltipClass = ClanGuardCommonToolTip;
  }

  protected redraw(): void {
    const source = this.dataSource;
    for (const { graphics } of [this.cellView, this.itemView, this.textView]) graphics.clear();
    if (!source) return;
    const kind = kindOf(source);
    this.drawQuality(kind.color);
    this.drawContent(headUrl(kind));
    if (!(source instanceof ClanGuard)) return;
    this.drawStars(source.star);
    this.drawTag(this.textView.graphics, GameResource.fill('{0}級', source.level));
  }
}

/** What a beast gives the clan, at its level or at the first. */
export class ClanGuardCommonToolTip extends CardTooltip {
  protected readonly cell = new GuardView();

  override setTooltipData(source: GuardSource): void {
    super.setTooltipData(source);
    const kind = kindOf(source);
    const isOwned = source instanceof ClanGuard;
    const bonus = isOwned ? source.getBonus() : ClanGuard.bonusOf(kind.id, 1, kind.initStar);
    const lines = attrLines(bonus).map(({ name, value }) => `${name} <#g>${value}<#n>`);
    this.cell.showToolTip = false;
    this.cell.dataSource = source;
    this.drawCard({
      name: kind.name,
      color: ColorTemplate.getHexColor(kind.color),
      kind: isOwned ? GameResource.fill('{0}級守護獸', source.level) : '守護獸',
      text: ['展示時全盟夥伴可得：', ...lines].join('<br>'),
    });
  }
}
