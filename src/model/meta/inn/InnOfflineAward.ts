import { Updater } from '@/model/meta/Updater';

/** What the inn has earned while the player was away. */
export class InnOfflineAward extends Updater {
  currency = 0;
  exp = 0;
  /** ms. */
  offlineTime = 0;
  currWaiterNum = 0;
  maxWaiterNum = 0;
  /** The share of a full staff's earnings, in percent. */
  awardRate = 0;
  /** More would have come, had there been room for it. */
  showFullCurrency = false;
  showFullExp = false;
  /** The player has seen it. */
  show = false;
}
