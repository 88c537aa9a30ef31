import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import type { DailyDealGift } from './DailyDealGift';
import type { FeastItem } from './FeastItem';
import type { MilestoneTier } from './MilestoneTier';
import { TodayFirstRecharge } from './TodayFirstRecharge';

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
