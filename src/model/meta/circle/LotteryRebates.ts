import { Updater } from '@/model/meta/Updater';
import type { LotteryRebate } from './LotteryRebate';

/** The draws of this run, and the rebates on them that were taken. */
export class LotteryRebates extends Updater {
  lotteryRebateNum = 0;
  lotteryRebateReceiveds: number[] = [];
  lotteryRebateAwardList: LotteryRebate[] = [];
}
