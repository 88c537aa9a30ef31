import { type Claim, ClaimRow } from '@/component/claim/ClaimRow';
import type { RankGoalData } from '@/model/meta/rank/RankGoalData';

/** A goal of the server and its award. */
export class RankGoalViewItem extends ClaimRow<RankGoalData> {
  /** With the goal's id. */
  static readonly RANK_GOAL_VIEW_ITEM = 'RANK_GOAL_VIEW_ITEM';
  protected override readonly events = { claim: RankGoalViewItem.RANK_GOAL_VIEW_ITEM };

  protected describe(goal: RankGoalData): Claim {
    const { desc, awards } = goal.getTemplate();
    return { text: desc, awards, state: goal.isReceived() ? 'received' : goal.isDue ? 'due' : 'unreached' };
  }

  protected override payloadOf(goal: RankGoalData): number {
    return goal.templateId;
  }
}
