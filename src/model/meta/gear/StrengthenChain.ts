import type { StrengthenChainTemplate } from '@/conf/gear/StrengthenChainTemplate';
import type { Warrior } from '@/model/meta/warrior/Warrior';

/** The strengthening of a warrior's equipment has reached a higher level as a whole. */
export class StrengthenChain {
  constructor(
    /** Null for the first level. */
    readonly oldTemp: StrengthenChainTemplate | null,
    readonly newTemp: StrengthenChainTemplate,
    readonly warrior: Warrior,
  ) {}
}
