import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A partner in the dragon tournament. */
export class DragonWarriorTemplate extends Template {
  id = 0;
  warriorId = 0;
  name = '';
  color = '';
  free = false;
  /** What he costs, in recruiting tokens. */
  cardNum = 0;

  /** The three that everybody starts with. */
  static getFreeWarriorList(): DragonWarriorTemplate[] {
    return GameConfig.getSheetList('dragonWarrior', 'id').filter((one) => one.free);
  }
}
