import { ColumnsTooltip } from '@/component';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { CollectionData } from '@/model/meta/devil/CollectionData';

/** What all antiques add to every hero. */
export class CollectionTotalTooltip extends ColumnsTooltip {
  override fixWidth = 480;

  override setTooltipData(collection: CollectionData): void {
    super.setTooltipData(collection);
    const gains = collection.getTotalGains();
    this.drawColumns('館藏總屬性加成', PropertyConstants.getValueDescList(gains, Object.keys(gains)));
  }
}
