import { Updater } from '@/model/meta/Updater';

/** The summoning pools of heroes. */
export class LotteryData extends Updater {
  lotteryDic: Record<number, any> = {};
  lotterying = false;
  lotteryCheck: Record<number, any> = {};
  awardList: any[] = [];
  opening = false;
  showReset = false;
  thousandLotteryAlert = false;
}
