import type { Goods } from '@/core/ui';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** A pool of the fortune draw. */
export class FestivalFortuneAward extends Updater {
  /** The draw, in ms after midnight. */
  static readonly CHOOSE_END_TIME = 22 * 3_600_000;

  id = 0;
  award: Goods | null = null;
  finalAward = false;
  /** The player takes part today. */
  selected = false;
  /** How many take part, and for how many of them there is one award. */
  selectNum = 0;
  preNum = 1;

  /** How many awards are drawn. */
  get copies(): number {
    const { selectNum, preNum } = this;
    const whole = Math.floor(selectNum / preNum) + Number(selectNum % preNum > Math.floor(preNum / 2));
    return selectNum > 0 ? Math.max(1, whole) : 0;
  }
}

/** It gives a further chance, or other goods, to who was online or paid enough today. */
export class FestivalFortuneQuest extends Flagable {
  static readonly READY = 1;
  static readonly TAKEN = 2;
  static readonly EXPIRED = 4;

  id = 0;
  needTime = 0;
  needRecharge = 0;
  awards: Goods[] = [];
  isReceived = false;

  /** In ms. */
  static getDailyOnlineTime(): number {
    const { loginTime, dailyOnlineTime } = GameData.profile;
    const now = DateUtil.now();
    return dailyOnlineTime + Math.max(0, now - Math.max(loginTime, DateUtil.getDailyZero(now)));
  }
}

/** What a past draw has brought. */
export interface FestivalFortuneLog {
  resultTime: number;
  logInfoList: { award: Goods; profileList: string[] | null }[];
}

export interface FestivalFortuneResult {
  resultTime: number;
  /** One for each pool that the player was in. */
  awardList: { award: Goods; won: boolean }[];
}
