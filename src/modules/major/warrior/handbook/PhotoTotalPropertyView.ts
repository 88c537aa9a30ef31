import { ColumnsTooltip } from '@/component';
import type { WarriorData } from '@/model/meta/warrior/WarriorData';

/** What all entries of the handbook add to every hero. */
export class PhotoTotalPropertyView extends ColumnsTooltip {
  override fixWidth = 480;

  override setTooltipData(warriorData: WarriorData): void {
    super.setTooltipData(warriorData);
    this.drawColumns('圖鑑總屬性加成', warriorData.getPhotoTotalPropertyList());
  }
}
