import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import type { DailyDealGift } from './DailyDealGift';
import type { FeastItem } from './FeastItem';
import type { MilestoneTier } from './MilestoneTier';
import { TodayFirstRecharge } from './TodayFirstRecharge';

/** What the bank pays on one of its days. */
export interface BankGift {
  /** The day, from 1. */
  templateId: number;
  available: boolean;
  received: boolean;
}

/** The player's own records of activities. The activities themselves are in `GameData.activityData`. */
export class ProfileActivityData extends Updater {
  feastItemList: FeastItem[] = [];
  dailyDealGiftList: DailyDealGift[] = [];
  ejectedTeamPoints: number[] = [];
  demonEnterList: number[] = [];
  /** NT$ paid today and in all. */
  todayRecharge = 0;
  totalRecharge = 0;
  todayRechargeRefreshTime = 0;
  /** Jade. */
  todayConsume = 0;
  todayConsumeRefreshTime = 0;

  // As the player was at the first look of the day, the week and the month: offers stay the same while he rises.
  todayOpenDay = 0;
  todayLoginlLevel = 0;
  todayVipLevel = 0;
  todayDataRefreshTime = 0;
  weekOpenDay = 0;
  weekLoginlLevel = 0;
  weekVipLevel = 0;
  weekDataRefreshTime = 0;
  monthOpenDay = 0;
  monthLoginlLevel = 0;
  monthVipLevel = 0;
  monthDataRefreshTime = 0;

  // The milestones. An empty list has not been fetched yet.
  totalRechargeMoney = 0;
  totalRechargeActivityList: MilestoneTier[] = [];
  totalRechargeActivityMap: Record<number, MilestoneTier> = {};
  totalConsume = 0;
  totalConsumeActivityList: MilestoneTier[] = [];
  totalConsumeActivityMap: Record<number, MilestoneTier> = {};
  singleRechargeMoney = 0;
  singleRechargeActivityList: MilestoneTier[] = [];
  singleRechargeActivityMap: Record<number, MilestoneTier> = {};
  totalLoginDay = 0;
  totalLoginActivityList: MilestoneTier[] = [];
  totalLoginActivityMap: Record<number, MilestoneTier> = {};

  todayFirstRechargeReceives: number[] = [];
  todayFirstRechargeMap: Record<number, TodayFirstRecharge> = {};

  /** Payments on days in a row: which set of awards, how many days, and the awards that were taken. */
  continuousStage = 0;
  continuousDay = 0;
  continuousAwards: number[] = [];

  /** The award of the treasure map was taken. */
  openTreasureReceived = false;
  /** Awards for what was paid on a day of the opening weeks. */
  openRechargeReceived: number[] = [];
  /** What the player has at the present stage of the revel's rank. */
  revelScore = 0;

  /** The tier of the bank that the player has bought, and when; 0: none. */
  bankId = 0;
  bankTime = 0;
  /** The days whose award was taken. */
  bankReceiveIds: number[] = [];
  bankGiftList: BankGift[] = [];

  isBuyBankGift(): boolean {
    return this.bankId > 0;
  }

  /** The bank pays from the day on which it was bought, one award a day. */
  updateBankGiftList(): void {
    const days = DateUtil.getOffsetOfTowDate(this.bankTime, DateUtil.now());
    this.bankGiftList = GameConfig.getSheetList('bank', 'id').map(({ id }) => ({
      templateId: id,
      available: this.isBuyBankGift() && days >= id - 1,
      received: this.bankReceiveIds.includes(id),
    }));
  }

  getTodayFirstRechargeList(): TodayFirstRecharge[] {
    return Object.values(this.todayFirstRechargeMap);
  }

  /** Brings the awards of the day up to what was paid and taken. */
  setTodayRechargeList(): void {
    for (const { id: templateId, grade } of GameConfig.getSheetList('todayFirstRecharge', 'id')) {
      const entry = (this.todayFirstRechargeMap[templateId] ??= new TodayFirstRecharge());
      const received = this.todayFirstRechargeReceives.includes(templateId);
      const available = !received && this.todayRecharge > 0 && this.todayRecharge >= grade;
      entry.setData({ templateId, received, available });
      entry.update();
    }
  }
}
