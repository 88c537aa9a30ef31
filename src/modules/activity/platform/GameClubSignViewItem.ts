/*
 * Turns a club quest into the claim that the common row draws, with its state, awards and
 * progress.
 */
import { type Claim, ClaimRow } from '@/component';
import type { Quests } from '@/model/meta/quests/Quests';
import { GameResource } from '@/utils/GameResource';

/** A quest of the game club. Raises "E_CLICK" with the id of its template. */
export class GameClubSignViewItem extends ClaimRow<Quests> {
  protected override readonly events = { claim: 'E_CLICK' };

  constructor() {
    super({ cellSize: 70 });
  }

  protected describe(quests: Quests): Claim {
    const { needType, desc, needNum: need, items } = quests.getTemplate();
    // Despite its name this is how far the player has come; the target is `need`. With 1 of 3 the
    // label reads '1/3'.
    const value = quests.getNeedNum();
    // Finished is asked first, so a quest already paid can't be offered again.
    const state = quests.isFinished() ? 'received' : quests.isCompassable() ? 'due' : 'unreached';
    return {
      state,
      label: state === 'unreached' ? '未完成' : undefined,
      awards: items,
      text: needType === 'gameClubEntry' ? desc : GameResource.fill(desc, need),
      progress: { value, need, label: GameResource.fill('{0}/{1}', value, need) },
    };
  }

  protected override payloadOf({ templateId }: Quests): number {
    return templateId;
  }
}
