import { FightFormationView } from '../FightFormationView';

const GROUND = 'ui/main/sharp_plus_boss_change.png';
const WIDTH = 300;

/** The line-up against the boss of the sharp-plus event. */
export class SharpPlusFightFormationView extends FightFormationView {
  override drawConditionDesc(): void {
    const text = this.getConditionDesc();
    if (text) this.drawCondition(text, GROUND, WIDTH, '30,30,30,30');
  }
}
