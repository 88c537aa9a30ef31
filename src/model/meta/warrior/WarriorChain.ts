import { GameData } from '@/model/meta/GameData';
import type { Warrior } from './Warrior';

/** A warrior's equipment has reached a higher level as a whole. */
export class WarriorChain {
  constructor(
    /** The level before. */
    readonly chainLevel: number,
    readonly warriorId: number,
  ) {}

  getChainWarrior(): Warrior {
    return GameData.warriorData.getWarrior(this.warriorId)!;
  }
}
