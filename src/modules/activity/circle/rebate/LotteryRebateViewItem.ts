/*
 * Turns a rebate into the Claim that ClaimRow shows: awards, text, state, button label and
 * progress, with the total of draws read from the profile.
 */
import { type Claim, ClaimRow } from '@/component';
import type { LotteryRebate } from '@/model/meta/circle/LotteryRebate';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

/** What a number of draws gives back. */
export class LotteryRebateViewItem extends ClaimRow<LotteryRebate> {
  /**
   * Received is tested before available, so it wins if both are set. With 30 draws of 50 needed,
   * the progress is 30 to 50.
   */
  protected describe(rebate: LotteryRebate): Claim {
    const { num, awardList: awards } = rebate.getTemplate();
    const { lotteryRebateNum: drawn } = GameData.profile.activityData.lotteryRebates;
    return {
      awards,
      text: GameResource.fill('累計召喚<#o>{0}<#n>次', num),
      state: rebate.received ? 'received' : rebate.available ? 'due' : 'go',
      label: rebate.received || rebate.available ? undefined : '去召喚',
      progress: { value: drawn, need: num },
    };
  }
}
