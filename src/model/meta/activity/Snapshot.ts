import { Updater } from '@/model/meta/Updater';

/** How the player was at the first look of a day, a week or a month. Offers stay the same while he rises. */
export class Snapshot extends Updater {
  /** When it was taken, ms. */
  time = 0;
  /** Of the server. */
  openDay = 0;
  level = 0;
  vip = 0;
}
