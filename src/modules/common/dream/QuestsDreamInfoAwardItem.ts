/*
 * Describes an ending's award to the claim row it extends: the text, the items and the state. The
 * stage must have a finish award, as both methods use it without a check.
 */
import { type Claim, ClaimRow } from '@/component';
import type { DreamStage } from '@/model/meta/quests/DreamStage';

/** What an ending brings. Raises "RECEIVE_AWARD" with the award's template. */
export class QuestsDreamInfoAwardItem extends ClaimRow<DreamStage> {
  protected override readonly events = { claim: 'RECEIVE_AWARD' };

  constructor() {
    super({ cellSize: 70 });
  }

  protected override payloadOf(ending: DreamStage): number {
    return ending.getFinishAward()!.id;
  }

  protected describe(ending: DreamStage): Claim {
    const { id, hide, awardItems } = ending.getFinishAward()!;
    // Looked at before finishCount, so an ending that was reached and claimed reads as received
    // and not as due again.
    const isTaken = ending.getDreamInfo()!.receiveAwards.includes(id);
    return {
      text: `${hide ? '隱藏結局' : '結局'}·${ending.isSecret() ? '？？？' : ending.getTemplate().name}`,
      awards: awardItems,
      state: isTaken ? 'received' : ending.finishCount > 0 ? 'due' : 'unreached',
    };
  }
}
