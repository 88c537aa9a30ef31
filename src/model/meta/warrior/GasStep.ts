import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { WarriorGasTemplate } from '@/conf/warrior/warrior';
import { GrowthNode } from './GrowthNode';

/** A node of the five energies: ten of a level, then the breakthrough. */
export class GasStep extends GrowthNode {
  constructor(
    readonly template: WarriorGasTemplate,
    private readonly fragment: number,
  ) {
    super(PropertyConstants.pick(template, PropertyConstants.DEFAULT_PROP_LIST));
  }

  getGasStageConsumeList(): ConsumeItem[] {
    const { consume, needNum } = this.template;
    return needNum > 0 ? [...consume, ConsumeItem.createBy(this.fragment, needNum)] : consume;
  }

  getEffectiveName(): string {
    return PropertyConstants.getTitle(this.getEffectiveAttribute());
  }

  getPerValueDesc(): string {
    const key = this.getEffectiveAttribute();
    return key ? `+${PropertyConstants.getFormatValue(key, this.attributes[key])}` : '';
  }
}
