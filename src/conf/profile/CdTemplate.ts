import { Template } from '@/conf/Template';

/** A counter of what the player may do in a day or a week. */
export class CdTemplate extends Template {
  static readonly CYCLE_DAY = 1;
  static readonly CYCLE_WEEK = 2;

  id = 0;
  name = '';
  max = 0;
  /** ms after which one use comes back; 0: all come back at the start of the cycle. */
  interval = 0;
  cycle = CdTemplate.CYCLE_DAY;
  /** Jade for the first bought use of a cycle, the second, and so on. The last price repeats. */
  prices: number[] = [];
  /** Listed among the achievements. */
  show = false;
  /** Where its uses are spent: that list leads there. */
  feature = 0;
}
