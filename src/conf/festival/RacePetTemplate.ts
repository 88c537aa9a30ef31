import { Template } from '@/conf/Template';
import { HOUR } from '@/utils/spans';

/** A pet that races. */
export class RacePetTemplate extends Template {
  /** The day's first and last race, in ms after midnight. */
  static readonly DAY_START_TIME = 0;
  static readonly DAY_END_TIME = 23 * HOUR;

  id = 0;
  name = '';
  assets = 0;
  /** The skill that it uses by itself, once a race. */
  skillId = 0;
}
