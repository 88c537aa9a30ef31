import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';

/** What the eggs can be made to hold, while its stage lasts. */
export class GoldenEgg extends Updater {
  id = 0;
  stage = 0;
  itemId = 0;
  /** How many of it lie in one egg. */
  minNum = 0;
  maxNum = 0;

  get range(): string {
    return [this.minNum, this.maxNum].map((num) => GameResource.getLongNumber(num)).join('-');
  }
}

/** So many smashes, counted from the first of the event, and a special egg at their end. */
export class GoldenEggStage extends Updater {
  static readonly HAMMER = 34000016;

  id = 0;
  eggStage = 0;
  /** 0: it has no special egg. */
  specialLimit = 0;
  specialOpen = false;
  /** 0: it is the last. */
  nextId = 0;
  /** Hammers for one egg. */
  consumeNum = 0;
  /** The special egg holds one of them. */
  showAwards: Goods[] = [];

  isSpecialDue(count: number): boolean {
    return this.specialLimit > 0 && !this.specialOpen && count >= this.specialLimit;
  }
}
