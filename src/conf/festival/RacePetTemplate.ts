import { Template } from '@/conf/Template';

/** A pet that races. */
export class RacePetTemplate extends Template {
  /** The day's first and last race, in ms after midnight. */
  static readonly DAY_START_TIME = 10 * 3_600_000;
  static readonly DAY_END_TIME = 22 * 3_600_000;

  id = 0;
  name = '';
  assets = 0;
  speed = 0;
}
