import { PropertyConstants } from '@/conf/PropertyConstants';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { ColumnsTooltip } from './ColumnsTooltip';

/** The five main attributes that a hero has by his level alone. */
export class WarriorSelfAttrTipsView extends ColumnsTooltip {
  override setTooltipData(warrior: Warrior): void {
    super.setTooltipData(warrior);
    const keys = PropertyConstants.WUWEI_PROP_LIST;
    const values = Object.fromEntries(keys.map((key) => [key, warrior.getForm().getWuweiProperty(key, warrior.level)]));
    this.drawColumns('自身屬性', PropertyConstants.getValueDescList(values, keys, 0, ' '));
  }
}
