import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

const PERIODS = [
  ['today', DateUtil.checkSameDay],
  ['week', DateUtil.checkSameWeek],
  ['month', DateUtil.checkSameMonth],
] as const;

/** What a new day, week or month renews in the player's record: how he was when it began, and what he has paid and spent since. */
export class SnapshotService extends Service {
  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.checkDailyActivity);
    this.checkDailyActivity();
  }

  override onUninitialize() {
    DateUtil.offDaily(this, this.checkDailyActivity);
    super.onUninitialize();
  }

  checkDailyActivity(): void {
    const { profile, globalInfo } = GameData;
    const { activityData: record } = profile;
    const now = DateUtil.now();
    const isNewForRecharge = !DateUtil.isToday(record.todayRechargeRefreshTime);
    const isNewForConsume = !DateUtil.isToday(record.todayConsumeRefreshTime);
    const begun = PERIODS.filter(([period, isSame]) => !isSame(record[`${period}DataRefreshTime`], now));
    if (isNewForRecharge) {
      record.setData({ todayRechargeRefreshTime: now, todayRecharge: 0, todayFirstRechargeReceives: [] });
      record.setTodayRechargeList();
    }
    if (isNewForConsume) record.setData({ todayConsumeRefreshTime: now, todayConsume: 0 });
    for (const [period] of begun) {
      record[`${period}OpenDay`] = globalInfo.getOpenDay();
      record[`${period}DataRefreshTime`] = now;
      record[`${period}LoginlLevel`] = profile.level;
      record[`${period}VipLevel`] = profile.vip;
    }
    if (isNewForRecharge || isNewForConsume || begun.length) record.update();
  }
}
