/*
 * Describes one milestone for the shared claim row: its awards, the goal with the progress so far,
 * and whether it can be claimed or leads on to where progress is made.
 */
import { type Claim, ClaimRow } from '@/component';
import { BY_SUMMONS, type CarrySword } from '@/model/meta/summon/CarrySword';
import { GameResource } from '@/utils/GameResource';

/** One milestone of the carry sword. */
export class CarrySwordViewItem extends ClaimRow<CarrySword> {
  protected override readonly events = { claim: 'CARRY_SWORD_RECEIVE', go: 'CARRY_SWORD_PATH' };

  protected describe(milestone: CarrySword): Claim {
    const { received, available, progress } = milestone;
    const { type, grade, awards } = milestone.getTemplate();
    const goal = type === BY_SUMMONS ? '累計召喚{0}次{2}({1}/{0})<#n>' : '累計儲值{0}NT$<#n>{2}({1}/{0})<#n>';
    // With a grade of 10 and a progress of 12.7 the text shows 10/10 in the colour for a goal that
    // is met. `received` is tested first, so a taken award can't look due.
    return {
      awards,
      text: GameResource.fill(goal, grade, Math.min(grade, Math.floor(progress)), progress >= grade ? '<#g>' : '<#c>'),
      state: received ? 'received' : available ? 'due' : 'go',
    };
  }
}
