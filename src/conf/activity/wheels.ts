import type { AwardItem } from '@/conf/item/AwardItem';
import { cost } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** An award on a wheel of luck. */
export class LuckyWheelTemplate extends Template {
  /** It stands among the others, it has a sector of its own colour, or it is the final prize that the player chooses. */
  static readonly NORMAL = 1;
  static readonly BIG = 2;
  static readonly FINAL = 3;

  id = 0;
  /** Whose wheel it is. */
  activity = 0;
  type = 0;
  /** Of the final prize none. */
  award: AwardItem | null = null;
  /** How often a round can bring it. */
  num = 0;
}

/** A prize that can be chosen as the final one. */
export class LuckyWheelFinalTemplate extends Template {
  id = 0;
  activity = 0;
  award: AwardItem | null = null;
}

/** A pack with what a wheel of luck or the ancient dig is played with. Without a price it is free. */
export class LuckyWheelGiftTemplate extends Template {
  id = 0;
  activity = 0;
  desc = '';
  award: AwardItem[] = [];
  consume = cost();
  shopId = 0;
  /** 0: any number. */
  limitNum = 0;
}

/** A prize of a ring whose draws come with payments. */
export class RechargeLotteryTemplate extends Template {
  id = 0;
  /** Whose ring it is. */
  activity = 0;
  award: AwardItem | null = null;
  /** What announces a grand prize; 0 for the others. */
  hornId = 0;
}

/** A sum of payments that brings draws from it. */
export class RechargeLotteryCountTemplate extends Template {
  id = 0;
  activity = 0;
  /** NT$. */
  rechargeMoney = 0;
  count = 0;
}
