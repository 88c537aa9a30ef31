import { PveWarriorToolTip } from '@/component';
import { FightFormationWarrior } from '../FightFormationWarrior';

/** One whom the fight itself offers to the player. */
export class FightFormationPveWarrior extends FightFormationWarrior {
  constructor() {
    super();
    this.tooltipClass = PveWarriorToolTip;
  }
}
