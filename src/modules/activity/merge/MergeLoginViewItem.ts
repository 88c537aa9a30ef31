import { type PassAwards, type PassLevel, PassLevelRow } from '@/component';
import type { MergeLoginTemplate } from '@/conf/activity/activity';
import { getMergeLoginPass, getMergeLoginState } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';

/** A day of logging in, with its own award and those that are bought for all days. */
export class MergeLoginViewItem extends PassLevelRow<MergeLoginTemplate> {
  protected override readonly events = { claim: 'E_RECEIVED_BASE' };

  protected describe(template: MergeLoginTemplate): PassLevel {
    const { day, baseAward, awardList } = template;
    const { reached, bought, baseTaken, moreTaken } = getMergeLoginState(template);
    const stateOf = (isTaken: boolean): PassAwards['state'] => (isTaken ? 'received' : reached ? 'due' : 'waiting');
    return {
      level: day,
      reached,
      bought,
      free: { awards: baseAward ? [baseAward] : [], state: stateOf(baseTaken) },
      paid: { awards: awardList, state: stateOf(moreTaken) },
    };
  }

  protected override alsoFollows(template: MergeLoginTemplate) {
    const pass = getMergeLoginPass(template);
    return [GameData.profile.activityData.mergeLogin, ...(pass ? [pass] : [])];
  }

  protected override payloadOf({ id }: MergeLoginTemplate): number {
    return id;
  }
}
