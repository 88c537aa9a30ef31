import { FightFormationView } from '../FightFormationView';

/** The line-up against the boss of the sharp-plus event. */
export class SharpPlusFightFormationView extends FightFormationView {
  protected override readonly conditionUrl = 'ui/main/sharp_plus_boss_change.png';
}
