import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { FightWarriorToolTip } from './FightWarriorToolTip';

/** A fighter who is nobody's hero. */
export class PveWarriorToolTip extends FightWarriorToolTip {
  protected override nameOf(fighter: FightWarrior): string {
    return fighter.getPveTemplate()?.name ?? super.nameOf(fighter);
  }
}
