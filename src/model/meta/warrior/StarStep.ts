import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { WarriorStarTemplate } from '@/conf/warrior/warrior';
import type { Attributes } from '@/model/meta/item/ItemInstance';
import { GrowthNode } from './GrowthNode';

const STEPS = 10;

/** One of the ten steps of a star, or the rise to the next one. */
export class StarStep extends GrowthNode {
  constructor(
    attributes: Attributes,
    private readonly consumes: ConsumeItem[],
  ) {
    super(attributes);
  }

  /**
   * The attributes of a star come in equal parts: each step raises one of them in turn, and the rise brings the last part
   * of all.
   */
  static split(star: WarriorStarTemplate): { steps: StarStep[]; rise: StarStep } {
    const whole = PropertyConstants.pick(star, PropertyConstants.DEFAULT_PROP_LIST);
    const keys = Object.keys(whole);
    const part = (key: string) => {
      const turns = Math.ceil((STEPS - keys.indexOf(key)) / keys.length);
      return Math.floor(whole[key] / (turns + 1));
    };
    const steps = Array.from({ length: STEPS }, (_, i) => {
      const key = keys[i % keys.length];
      return new StarStep(key ? { [key]: part(key) } : {}, star.stepConsumeList);
    });
    const rise: Attributes = {};
    for (const key of keys) {
      rise[key] = whole[key] - part(key) * steps.filter((step) => key in step.attributes).length;
    }
    return { steps, rise: new StarStep(rise, star.getNextTemplate()?.consumeList ?? []) };
  }

  getStarStepConsumeItemList(): ConsumeItem[] {
    return this.consumes;
  }
}
