import { GameConfig } from '@/conf/GameConfig';
import type { GuTemplate } from '@/conf/gu/gu';
import { AssetsUtil } from '@/media/AssetsUtil';
import { CellView } from '../item/CellView';
import { ItemTooltip } from '../tooltip/ItemTooltip';

/** A spirit gu that the player has, or could have. */
export interface GuHolder {
  star: number;
  getTemplate(): GuTemplate | null;
}

/** A spirit gu with its stars, under the picture of the card that wakes it. */
export class GuItemView extends CellView<GuHolder> {
  constructor(cellSize = 88, contentSize = 80) {
    super(cellSize, contentSize);
    this.tooltipClass = ItemTooltip;
  }

  protected override redraw(): void {
    for (const { graphics } of [this.cellView, this.itemView, this.textView]) graphics.clear();
    const template = this.dataSource?.getTemplate();
    if (!template) return;
    this.drawQuality(template.color);
    this.drawContent(AssetsUtil.getItemUrl(template.card));
    this.drawStars(this.dataSource!.star);
  }

  protected override tooltipOf(gu: GuHolder | null): unknown {
    return GameConfig.getItemTemplate(gu?.getTemplate()?.card ?? 0);
  }
}
