import { FightWarriorToolTip } from '@/component';
import { FormationWarriorCell } from '@/component/formation/FormationWarriorCell';

/** A fighter in the list below the field. A long press tells about him. */
export class FightFormationWarrior extends FormationWarriorCell {
  constructor() {
    super();
    this.tooltipClass = FightWarriorToolTip;
  }
}
