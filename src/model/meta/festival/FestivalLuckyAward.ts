import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';

const [HOUR, MINUTE] = [3_600_000, 60_000];

/** A tier of the lucky number, with the players who have reached it today. */
export class FestivalLuckyAward extends Updater {
  /** Times of the day, in ms: no more picks, the first digit, the last one. */
  static readonly CHOOSE_END_TIME = 20 * HOUR;
  static readonly FIRST_NUM_TIME = 20 * HOUR + 30 * MINUTE;
  static readonly AWARD_TIME = 21 * HOUR;
  /** When each digit is drawn. */
  static readonly NUM_TIMES = [
    FestivalLuckyAward.FIRST_NUM_TIME,
    20 * HOUR + 45 * MINUTE,
    FestivalLuckyAward.AWARD_TIME,
  ];
  static readonly PAGE = 40;

  id = 0;
  name = '';
  /** How many digits must be right. */
  selectNum = 0;
  awardList: Goods[] = [];
  /** Names by page, from 1. */
  profileMap: Record<number, string[]> = {};
  total = 0;
  currPage = 1;

  get pages(): number {
    return Math.ceil(this.total / FestivalLuckyAward.PAGE);
  }
}

export interface FestivalLuckyResult {
  lotteryNums: number[];
  selectNums: number[];
  /** The tier's name. */
  name: string;
  awardList: Goods[];
}
