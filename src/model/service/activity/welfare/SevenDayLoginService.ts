import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { afterBanner } from '@/model/service/common/quests/stage';
import { WarriorRecruitCmd } from '@/modules/major/commands';
import { DateUtil } from '@/utils/DateUtil';
import { DailyService, REMOTE } from '../DailyService';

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

/** The seven days of logging in. */
export class SevenDayLoginService extends DailyService {
  private readonly record = GameData.profile.activityData.sevenDayLogin;

  override onRegister() {
    super.onRegister();
    this.onRpc(46301, this.setSevenDayLoginAward);
    this.onRpc(46302, this.setSevenDayLoginCount);
    this.onActivity(ActivityId.SEVEN_DAY_LOGIN, { start: this.resetSevenDayLogin, stop: this.stopSevenDayLogin });
  }

  receiveSevenDayLogin(day: number): void {
    this.rpcOnce(REMOTE, 'receiveSevenDayLogin', [day]);
  }

  /** Counts the day that has just begun. The server has done so, too, and says nothing. */
  checkSevenDayLogin(): void {
    const { sevenDayLoginLastTime: last, sevenDayLoginTotalDay: total } = this.record;
    if (!GameData.activityData.isActivityRunning(ActivityId.SEVEN_DAY_LOGIN) || DateUtil.isToday(last)) return;
    this.setSevenDayLoginCount({ total: total + 1, last: DateUtil.now() });
  }

  protected override onDaily() {
    this.checkSevenDayLogin();
    this.checkTip();
  }

  /** A run begins with its first day, which the server tells. */
  private resetSevenDayLogin() {
    this.stopSevenDayLogin();
    this.checkSevenDayLogin();
  }

  private stopSevenDayLogin() {
    this.record.setData({ sevenDayLoginTotalDay: 0, sevenDayLoginLastTime: 0, sevenDayLoginReceived: [] });
    this.record.update();
  }

  private setSevenDayLoginCount({ total, last }: { total: number; last: number }) {
    this.record.setData({ sevenDayLoginTotalDay: total, sevenDayLoginLastTime: last });
    this.record.update();
    this.checkTip();
  }

  private setSevenDayLoginAward(taken: Answers[46301]) {
    this.answered('receiveSevenDayLogin', taken?.templateId);
    if (!taken) return;
    const { templateId, awardItem } = taken;
    if (this.record.sevenDayLoginReceived.includes(templateId)) return;
    this.record.sevenDayLoginReceived = [...this.record.sevenDayLoginReceived, templateId];
    this.record.update();
    const item = GameConfig.getItemTemplate(awardItem.id);
    if (item?.isWarriorCard()) {
      afterBanner(taken, () => WarriorRecruitCmd.start(item.target, null, false, 0, true));
      this.notify('SEVEN_DAY_LOGIN_CLOSE');
    } else AwardResultView.alert({ awardList: [awardItem] });
    this.checkTip();
  }

  protected countTip() {
    if (!GameData.activityData.isActivityRunning(ActivityId.SEVEN_DAY_LOGIN)) return;
    const { sevenDayLoginTotalDay: total, sevenDayLoginReceived: taken } = this.record;
    const days = Array.from({ length: Math.min(DAYS, total) }, (_, i) => i + 1);
    GameData.featureData.getFeature(FEATURE).setTipNum(days.filter((day) => !taken.includes(day)).length);
    GameData.featureData.openFeatureList(FEATURE);
  }
}
