import type { FestivalFortuneAward, FestivalFortuneLog, FestivalFortuneQuest } from '../FestivalFortune';
import type { FestivalLuckyAward } from '../FestivalLuckyAward';
import { CookingLists } from './CookingLists';

/** The lucky number, and the fortune draw. */
export abstract class LuckLists extends CookingLists {
  /** A quest of the fortune draw can be handed in. */
  static readonly FLAG_FORTUNE_QUEST = 1;

  /** The player's digits of today and of yesterday, and those that were drawn today so far. */
  luckySelectNums: number[] = [];
  lastLuckySelectNums: number[] = [];
  luckyLotteryNums: number[] = [];
  luckySelectTime = 0;
  luckyLastReceiveTime = 0;
  luckyAwardList: FestivalLuckyAward[] = [];
  luckyAwardMap: Record<number, FestivalLuckyAward> = {};

  /** The first is the grand one. */
  fortuneAwardList: FestivalFortuneAward[] = [];
  fortuneAwardMap: Record<number, FestivalFortuneAward> = {};
  fortuneQuestList: FestivalFortuneQuest[] = [];
  fortuneLogList: FestivalFortuneLog[] = [];
  /** When the player last took a result, and last joined a pool. */
  festivalFortuneLastTime = 0;
  festivalFortuneLastSelectTime = 0;
  lastGetFortuneTime = 0;

  getLuckyAwardByRightNum(rightNum: number): FestivalLuckyAward | null {
    return this.luckyAwardList.find(({ selectNum }) => selectNum === rightNum) ?? null;
  }
}
