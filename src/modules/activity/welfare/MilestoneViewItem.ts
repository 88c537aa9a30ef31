import { type Claim, ClaimRow } from '@/component';
import type { Milestone } from '@/model/meta/activity/Milestone';
import type { MilestoneTier } from '@/model/meta/activity/MilestoneTier';

/** One tier of a milestone. Both its buttons raise the one event. */
export abstract class MilestoneViewItem extends ClaimRow<MilestoneTier> {
  protected abstract readonly milestone: Milestone;
  /** How a tier shows that is not reached. */
  protected readonly unreached: 'go' | 'locked' = 'go';

  /** `tint`: the colour tag of the progress. */
  protected abstract textOf(tier: MilestoneTier, tint: string): string;

  protected describe(tier: MilestoneTier): Claim {
    const { awards, received, available } = tier;
    return {
      awards,
      text: this.textOf(tier, received || available ? '<#g>' : '<#c>'),
      state: received ? 'received' : available ? 'due' : this.unreached,
    };
  }

  protected override alsoFollows() {
    return [this.milestone];
  }
}
