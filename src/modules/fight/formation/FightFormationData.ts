import { CommonFormationData } from '@/component/formation/CommonFormationData';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';

/** A cell of a fight's formation, with whoever stands there. */
export class FightFormationData extends CommonFormationData {
  declare warrior: FightWarrior | null;
  /** The fight lets nobody new in here. */
  locked = false;

  isNpc(): boolean {
    return this.warrior?.isNpc() ?? false;
  }
}
