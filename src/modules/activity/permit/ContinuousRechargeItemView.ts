import { type Claim, ClaimRow } from '@/component';
import type { ContinuousRechargeTemplate } from '@/conf/activity/ContinuousRechargeTemplate';
import { GameData } from '@/model/meta/GameData';

/** The award for a number of days with a payment. Both its buttons raise the one event. */
export class ContinuousRechargeItemView extends ClaimRow<ContinuousRechargeTemplate> {
  static readonly ON_SELECT_CONTINUOUS = 'ON_SELECT_CONTINUOUS';
  protected override readonly events = {
    claim: ContinuousRechargeItemView.ON_SELECT_CONTINUOUS,
    go: ContinuousRechargeItemView.ON_SELECT_CONTINUOUS,
  };

  constructor() {
    super({ text: 'none', steps: true });
  }

  protected describe(template: ContinuousRechargeTemplate): Claim {
    const { continuousAwards: taken, continuousDay } = GameData.profile.activityData.continuousRecharge;
    const isReached = continuousDay >= template.rechargeDay;
    return {
      awards: template.getAwardList(),
      step: { value: template.rechargeDay, unit: '天' },
      state: taken.includes(template.id) ? 'received' : isReached ? 'due' : 'go',
    };
  }

  protected override alsoFollows() {
    return [GameData.profile.activityData.continuousRecharge];
  }
}
