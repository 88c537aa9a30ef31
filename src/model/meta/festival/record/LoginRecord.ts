import type { LightenTemplate } from '@/conf/activity/LightenTemplate';
import type { Goods } from '@/core/ui';
import { Flagable } from '@/model/meta/Flagable';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import { DateUtil } from '@/utils/DateUtil';
import type { FestivalLogin } from '../festivalLogins';

/** What one day of logging in brings. It can be taken on that day and later. */
export interface LoginTemplate {
  id: number;
  loginDay: number;
  awards: Goods[];
}

/** Somebody in the scenes who gives the player a red envelope, once. */
export interface FestivalMoney {
  pointId: number;
  /** What he says to it. */
  dialogue: number;
  awards: Goods[];
}

/** Logins, the relaxed holiday, and the festival's money. */
export abstract class LoginRecord extends Flagable {
  /** 1 on the first day of the run. */
  sevenLoginDay = 0;
  sevenDayLoginLastTime = 0;
  sevenLoginTemplateList: LoginTemplate[] = [];
  sevenLoginReceiveList: number[] = [];
  /** The server was asked what waits; the days were asked for. */
  isCheckSevenLoginTips = false;
  initSevenLogin = false;

  threeLoginDay = 0;
  threeDayLoginLastTime = 0;
  threeLoginTemplateList: LoginTemplate[] = [];
  threeLoginReceiveList: number[] = [];
  isCheckThreeLoginTips = false;
  initThreeLogin = false;

  /** Today's offer of the holiday, and when the player last took one. */
  lightenTemplate: LightenTemplate | null = null;
  lightenTime = 0;
  lightenFeatures: number[] = [];

  /** By the points of the scenes. */
  festivalMoneyMap: Record<number, FestivalMoney> = {};
  festivalMoneyReceiveds: number[] = [];
  festivalMoneyDailyAward: AwardItem | null = null;
  festivalMoneyDailyAwardTime = 0;
  festivalMoneyDesc = '';

  canReceiveLogin(login: FestivalLogin, { id, loginDay }: LoginTemplate): boolean {
    return loginDay <= this[login.day] && !this[login.received].includes(id);
  }

  isLightenReceived(): boolean {
    return DateUtil.isToday(this.lightenTime);
  }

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

  hasLoginAward(login: FestivalLogin): boolean {
    return this[login.templates].some((template) => this.canReceiveLogin(login, template));
  }
}
