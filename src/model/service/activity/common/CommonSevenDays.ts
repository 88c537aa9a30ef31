/*
 * Keeps the number of login days, the time of the last one and the gifts taken in the profile's
 * activity record, and turns them into a number on the feature. The count arrives as answer 46302,
 * or is worked out here when a new day begins; both ways end in setSevenDayLoginCount. A gift is
 * asked for by its day, and answer 46301 records that day and shows what it brought. Both answers
 * finish by asking for a recount of the tip, which is put off through addCallLater.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { WarriorRecruitCmd } from '@/modules/major/commands';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { CommonMilestones } from './CommonMilestones';

const ACTIVITY = 3003;
const FEATURE = 14001;
const DAYS = 7;

declare module '@/core/mvc' {
  interface Answers {
    46301: { templateId: number; awardItem: Goods } | null; // the day whose gift was taken
    46302: { total: number; last: number }; // a login was counted
  }
  interface Notifications {
    /** A hero shows himself in place of the seven days. */
    SEVEN_DAY_LOGIN_CLOSE: undefined;
  }
}

/** The seven days of logging in. Its codes begin at 46301. */
export abstract class CommonSevenDays extends CommonMilestones {
  override onRegister() {
    super.onRegister();
    this.onRpc(46301, this.setSevenDayLoginAward);
    this.onRpc(46302, this.setSevenDayLoginCount);
  }

  receiveSevenDayLogin(day: number): void {
    this.rpcOnce('commonActivityRO', 'receiveSevenDayLogin', [day]);
  }

  /** Counts the day that has just begun. The server has done so, too, and says nothing. */
  checkSevenDayLogin(): void {
    const { activityData: record } = GameData.profile;
    const { sevenDayLoginLastTime: last, sevenDayLoginTotalDay: total } = record;
    // A second call on the same day changes nothing, because the first one stored the current time
    // as the last login. With a total of 3 and a last login yesterday, the first call writes 4 and
    // the next returns here.
    if (!GameData.activityData.isActivityRunning(ACTIVITY) || DateUtil.isToday(last)) return;
    this.setSevenDayLoginCount({ total: total + 1, last: DateUtil.now() });
  }

  checkSevenDayLoginTip(): void {
    GameUtil.addCallLater(this, this.doCheckSevenDayLoginTip);
  }

  /** A run begins with its first day, which the server tells. */
  resetSevenDayLogin(): void {
    // Clearing comes first: it sets the last time to 0, which is not today. Otherwise a login
    // already counted today would make the check return early, and the old total would stay.
    this.stopSevenDayLogin();
    this.checkSevenDayLogin();
  }

  stopSevenDayLogin(): void {
    const { activityData: record } = GameData.profile;
    // The three fields belong together. Days left over in the received list would hide the same
    // days of the next run from the tip.
    Object.assign(record, { sevenDayLoginTotalDay: 0, sevenDayLoginLastTime: 0, sevenDayLoginReceived: [] });
    record.update();
  }

  private setSevenDayLoginCount({ total, last }: { total: number; last: number }) {
    const { activityData: record } = GameData.profile;
    Object.assign(record, { sevenDayLoginTotalDay: total, sevenDayLoginLastTime: last });
    record.update();
    this.checkSevenDayLoginTip();
  }

  private setSevenDayLoginAward(taken: Answers[46301]) {
    // This stands before the null check, so that an answer without a gift is reported for the
    // request as well.
    this.answered('receiveSevenDayLogin', taken?.templateId);
    if (!taken) return;
    const { templateId, awardItem } = taken;
    const { activityData: record } = GameData.profile;
    // An answer repeated for the same day adds no second entry and shows no second award.
    if (record.sevenDayLoginReceived.includes(templateId)) return;
    record.sevenDayLoginReceived = [...record.sevenDayLoginReceived, templateId];
    record.update();
    const item = GameConfig.getItemTemplate(awardItem.id);
    // A warrior card starts the recruiting scene instead of the award window, and the notification
    // tells listeners to make room for it.
    if (item?.isWarriorCard()) {
      WarriorRecruitCmd.start(item.target, null, false, 0, true);
      this.notify('SEVEN_DAY_LOGIN_CLOSE');
    } else AwardResultView.alert({ awardList: [awardItem] });
    this.checkSevenDayLoginTip();
  }

  private doCheckSevenDayLoginTip() {
    if (!GameData.activityData.isActivityRunning(ACTIVITY)) return;
    const { sevenDayLoginTotalDay: total, sevenDayLoginReceived: taken } = GameData.profile.activityData;
    // Days are counted from 1 and stop at 7, however high the total is. A total of 9 with days 1
    // and 2 taken leaves 3 to 7, so the tip is 5; a total of 0 gives an empty list and a tip of 0.
    const days = Array.from({ length: Math.min(DAYS, total) }, (_, i) => i + 1);
    GameData.featureData.getFeature(FEATURE).setTipNum(days.filter((day) => !taken.includes(day)).length);
  }
}
