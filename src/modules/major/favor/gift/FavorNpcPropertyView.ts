import { ColumnsTooltip } from '@/component';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { FavorNpc } from '@/model/meta/favor/FavorNpc';

const FULL_NAMES = 8;
const WITH_ZERO = 32;

/** What a partner's favour adds to all heroes. */
export class FavorNpcPropertyView extends ColumnsTooltip {
  override fixWidth = 500;

  override setTooltipData(npc: FavorNpc): void {
    super.setTooltipData(npc);
    const { SECONDARR_PROP_LV_LIST: keys } = PropertyConstants;
    const gains = PropertyConstants.getValueDescList(npc.getAdditionPropList(), keys, FULL_NAMES | WITH_ZERO);
    this.drawColumns('加成屬性', gains);
  }
}
