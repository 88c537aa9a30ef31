import { Updater } from './Updater';

/** The card lottery of the clan. */
export class ClanLotteryData extends Updater {
  lotteryAwardList: any[] = [];
  recordList: any[] = [];
}
