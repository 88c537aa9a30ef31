import { Updater } from '@/model/meta/Updater';

/** The card lottery of the clan. */
export class ClanLotteryData extends Updater {
  lotteryAwardList: any[] = [];
  recordList: any[] = [];
}
