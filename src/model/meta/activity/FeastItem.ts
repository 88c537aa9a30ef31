import { Updater } from '@/model/meta/Updater';

/** The number of how long a meal can be taken. */
export const FEAST_LENGTH = 5911;

/** One of the three meals of a day. */
export class FeastItem extends Updater {
  /** Its time has passed, and it can be made up for. */
  static readonly STATUS_EXPIRED = 1;
  static readonly STATUS_RECEIVABLE = 2;
  /** Its time is still to come. */
  static readonly STATUS_NEXT = 3;
  static readonly STATUS_RECEIVED = 4;

  /** 0 breakfast, 1 lunch, 2 dinner. */
  feastIndex = 0;
  feastStatus = 0;
}
