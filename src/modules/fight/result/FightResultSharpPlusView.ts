import { FightResultDamageView } from './FightResultDamageView';
import { UPPER } from './FightResultInfoWinView';

/** The boss on whom swords are tried. */
export class FightResultSharpPlusView extends FightResultDamageView {
  protected override drawDetails(): void {
    this.drawDamage(UPPER);
  }
}
