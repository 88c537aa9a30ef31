import { FightResultDamageView } from './FightResultDamageView';
import { ALONE } from './FightResultInfoWinView';

/** The boss of a clan. */
export class FightResultClanBossView extends FightResultDamageView {
  protected override drawDetails(): void {
    this.drawDamage(ALONE);
  }
}
