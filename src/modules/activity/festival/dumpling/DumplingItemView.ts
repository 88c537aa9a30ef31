import { CellView } from '@/component';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { DumplingMaterial } from '@/model/meta/festival/FestivalDumpling';

/** Something that goes into dumplings. */
export class DumplingItemView extends CellView<DumplingMaterial> {
  constructor(cellSize = 104, contentSize = 96) {
    super(cellSize, contentSize);
  }

  protected redraw(): void {
    const { dataSource: material } = this;
    this.cellView.graphics.clear();
    this.itemView.graphics.clear();
    if (!material) return;
    this.drawQuality(material.color);
    this.drawContent(AssetsUtil.getDumplingUrl(String(material.id)));
  }
}
