import { type Claim, ClaimRow } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import type { BankGift } from '@/model/meta/activity/Bank';
import { GameData } from '@/model/meta/GameData';
import { awardsOf } from './tiers';

/** What the bank pays on one of its days. */
export class BankDayRow extends ClaimRow<BankGift> {
  protected override readonly events = { claim: 'E_BANK_GIFT_RECEIVE' };

  constructor() {
    super({ text: 'none', steps: true });
  }

  protected describe({ templateId, available, received }: BankGift): Claim {
    const day = GameConfig.getBankTemplate(templateId);
    return {
      awards: day ? AwardItem.generate(awardsOf(day, GameData.profile.activityData.bank.bankId)) : [],
      step: { value: templateId, unit: '天' },
      state: received ? 'received' : available ? 'due' : 'unreached',
      label: available || received ? undefined : '未到',
    };
  }

  protected override payloadOf({ templateId }: BankGift): number {
    return templateId;
  }
}
