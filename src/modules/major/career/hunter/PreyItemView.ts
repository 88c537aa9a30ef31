import { CellView } from '@/component/item/CellView';
import type { PreyTemplate } from '@/conf/career/PreyTemplate';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { drawPicture } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { PreyTooltip } from './PreyTooltip';

/** A prey in a cell, with its name below it. A press tells what it is. */
export class PreyItemView extends CellView<PreyTemplate> {
  showName = true;

  constructor(cellSize = 104, contentSize = 96) {
    super(cellSize, contentSize);
    this.tooltipClass = PreyTooltip;
  }

  protected redraw(): void {
    const { dataSource: prey, cellSize, contentSize } = this;
    for (const layer of [this.cellView, this.itemView, this.textView]) layer.graphics.clear();
    if (!prey) return;
    this.drawQuality(prey.color);
    const margin = (cellSize - contentSize) / 2;
    const url = AssetsUtil.getHunterUrl(`prey_${prey.id}.png`);
    drawPicture(this.itemView.graphics, url, margin, margin, contentSize, contentSize);
    if (!this.showName) return;
    this.textView.graphics.fillText(prey.name, cellSize / 2, cellSize + 6, {
      font: 'title',
      size: 22,
      color: ColorTemplate.getHexColorInBright(prey.color),
      align: 'center',
    });
  }
}

export class PreyItemView_88_80 extends PreyItemView {
  override showName = false;

  constructor(cellSize = 88, contentSize = 80) {
    super(cellSize, contentSize);
  }
}
