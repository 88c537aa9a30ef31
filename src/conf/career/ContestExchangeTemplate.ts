import type { AwardItem } from '@/conf/item/AwardItem';
import { cost } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** What the tokens of a contest buy. */
export class ContestExchangeTemplate extends Template {
  static readonly RESET_DAILY = 1;
  static readonly RESET_WITH_CONTEST = 2;

  id = 0;
  award: AwardItem | null = null;
  consume = cost();
  /** How many may be bought until the next reset; 0: any number. */
  limit = 0;
  resetType = 0;
}
