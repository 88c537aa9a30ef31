import { Updater } from '@/model/meta/Updater';
import type { FestivalLuckyAward } from './FestivalLuckyAward';

/** The lucky number: three digits a day. */
export class LuckyNumber extends Updater {
  /** The player's digits of today and of yesterday, and those that were drawn today so far. */
  luckySelectNums: number[] = [];
  lastLuckySelectNums: number[] = [];
  luckyLotteryNums: number[] = [];
  luckySelectTime = 0;
  luckyLastReceiveTime = 0;
  luckyAwardList: FestivalLuckyAward[] = [];
  luckyAwardMap: Record<number, FestivalLuckyAward> = {};

  getLuckyAwardByRightNum(rightNum: number): FestivalLuckyAward | null {
    return this.luckyAwardList.find(({ selectNum }) => selectNum === rightNum) ?? null;
  }
}
