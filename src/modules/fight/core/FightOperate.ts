import { Flagable } from '@/model/meta/Flagable';

/** One of the groups of skills between which the player switches. */
export class FightOperate extends Flagable {
  static readonly FLAG_SELECTED = 1;
  /** Something in it is ready, and the player hasn't looked yet. */
  static readonly FLAG_ACTIVE = 2;

  constructor(readonly operatorType: number) {
    super();
  }
}
