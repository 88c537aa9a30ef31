import { type Claim, ClaimRow } from '@/component';
import type { CreditTemplate } from '@/conf/favor/favor';
import { GameData } from '@/model/meta/GameData';

/** A level of the player's credit. Its button raises "RECEIVE" with it. */
export class FavorCreditViewItem extends ClaimRow<CreditTemplate> {
  protected override readonly events = { claim: 'RECEIVE' };

  constructor() {
    super({ text: 'beside', textWidth: 120, steps: true });
  }

  protected describe({ id, creditNum, awardList }: CreditTemplate): Claim {
    const { creditData } = GameData;
    const isReceived = creditData.creditReceivedList.includes(id);
    return {
      awards: awardList,
      step: { value: id, unit: '級' },
      text: `信譽${creditNum}`,
      state: isReceived ? 'received' : creditData.canReceive(id) ? 'due' : 'unreached',
    };
  }
}
