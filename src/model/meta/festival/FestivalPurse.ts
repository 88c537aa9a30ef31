import type { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** Somebody in the scenes who gives the player a red envelope, once. */
export interface FestivalMoney {
  pointId: number;
  /** What he says to it. */
  dialogue: number;
  awards: Goods[];
}

/** The festival's money. */
export class FestivalPurse extends Updater {
  /** By the points of the scenes. */
  festivalMoneyMap: Record<number, FestivalMoney> = {};
  festivalMoneyReceiveds: number[] = [];
  festivalMoneyDailyAward: AwardItem | null = null;
  festivalMoneyDailyAwardTime = 0;
  festivalMoneyDesc = '';

  isFestivalMoneyDailyReceived(): boolean {
    return DateUtil.isToday(this.festivalMoneyDailyAwardTime);
  }

  setFestivalMoneyList(list: readonly FestivalMoney[]): void {
    this.festivalMoneyMap = Object.fromEntries(list.map((money) => [money.pointId, money]));
  }

  /** Whether this person still has an envelope for the player. */
  hasFestivalMoney(pointId: number): boolean {
    return pointId in this.festivalMoneyMap && !this.festivalMoneyReceiveds.includes(pointId);
  }
}
