import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

/** What a new day, week or month renews in the player's record: how he was when it began, and what he has paid and spent since. */
export class SnapshotService extends Service {
  override onInitialize() {
    super.onInitialize();
    DateUtil.onDaily(this, this.checkDailyActivity);
    this.checkDailyActivity();
  }

  checkDailyActivity(): void {
    const { profile, globalInfo } = GameData;
    const { activityData: record } = profile;
    const now = DateUtil.now();
    const isNewForRecharge = !DateUtil.isToday(record.todayRechargeRefreshTime);
    const isNewForConsume = !DateUtil.isToday(record.todayConsumeRefreshTime);
    const begun = [
      DateUtil.checkSameDay(record.today.time, now) ? [] : record.today,
      DateUtil.checkSameWeek(record.week.time, now) ? [] : record.week,
      DateUtil.checkSameMonth(record.month.time, now) ? [] : record.month,
    ].flat();
    if (isNewForRecharge) {
      record.setData({ todayRechargeRefreshTime: now, todayRecharge: 0, todayFirstRechargeReceives: [] });
      record.setTodayRechargeList();
    }
    if (isNewForConsume) record.setData({ todayConsumeRefreshTime: now, todayConsume: 0 });
    const { level, vip } = profile;
    for (const snapshot of begun) snapshot.setData({ time: now, openDay: globalInfo.getOpenDay(), level, vip });
    if (isNewForRecharge || isNewForConsume || begun.length) record.update();
  }
}
