import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** The terms of a season of the bounty pass. */
export class BattlePassTemplate extends Template {
  id = 0;
  /** The shop item that opens the top tier. */
  price = 0;
  /** What one level takes: experience, or jade. */
  levelExp = 0;
  levelPrice = 0;
}

/** What a level of the pass brings to everybody, and to who has the top tier. */
export class BattlePassLevelTemplate extends Template {
  level = 0;
  baseAward: AwardItem[] = [];
  highAward: AwardItem[] = [];
}

/** A quest of the pass, and how often it begins anew. */
export class BattlePassQuestsTemplate extends Template {
  static readonly GROUP_DAY = 1;
  static readonly GROUP_WEEK = 2;
  static readonly GROUP_SEASON = 3;

  questsId = 0;
  group = 0;
}
