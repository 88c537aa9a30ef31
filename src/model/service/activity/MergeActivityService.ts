/*
 * Ties the events of merged servers to their activities, to the change of day and to the points
 * item. `onRegister` says what a start and a stop do for each activity. `onInitialize` first fills
 * in missing offer groups and then runs the daily round, whose checks are also used at the starts.
 * `onUninitialize` ends the watch and the timer.
 */
import { DAILY_POINTS, FIVE_DAYS, GIFTS, LOGIN, LOTTERY, RECHARGE } from '@/model/meta/activity/mergeEvents';
import { mergeSwop } from '@/model/meta/activity/Swop';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { pickGroup } from './merge/events';
import { MergeFiveDays } from './merge/MergeFiveDays';

/** Activities of servers that were merged. Each family is a link in `merge/`; this one says when they act. */
export class MergeActivityService extends MergeFiveDays {
  override onRegister() {
    super.onRegister();
    this.onActivity(RECHARGE, { start: this.startMergeRecharge, stop: this.resetMergeRecharge });
    // This reset belongs to `swop`, so an arrow function calls it on its own object; the others
    // are methods of this class and are handed over as they are.
    this.onActivity(mergeSwop.rules.activityId, { start: this.checkSwopWord, stop: () => this.swop.reset() });
    // Start and stop both reset, so nothing of one run is carried into the next.
    this.onActivity(FIVE_DAYS, { start: this.resetMergeFiveDays, stop: this.resetMergeFiveDays });
    this.onActivity(LOGIN, { start: this.startMergeLogin, stop: this.resetMergeLogin });
    this.onActivity(GIFTS, { start: this.resetMergeGift, stop: this.resetMergeGift });
    this.onActivity(LOTTERY, { start: this.startMergeLottery, stop: this.resetMergeLottery });
  }

  override onInitialize() {
    super.onInitialize();
    GameData.itemData.getDefaultItem(DAILY_POINTS).onUpdate(this, this.checkDayilyVitality);
    DateUtil.onDaily(this, this.onDaily);
    // The groups have to be picked before `onDaily` checks the events that use them.
    this.findGroups();
    this.onDaily();
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.itemData.getDefaultItem(DAILY_POINTS).offUpdate(this, this.checkDayilyVitality);
    DateUtil.offDaily(this, this.onDaily);
  }

  /** The server may not tell which offers the running events have. */
  private findGroups() {
    const { globalInfo } = GameData;
    // Fills a gap only: a group that is set already stays.
    if (!globalInfo.mergeRechargeGroup) pickGroup('mergeRechargeGroup', RECHARGE);
    if (!globalInfo.mergeLoginGroup) pickGroup('mergeLoginGroup', RECHARGE);
    if (!globalInfo.mergeLotteryGroup) pickGroup('mergeLotteryGroup', LOTTERY);
  }

  /** The points of the day have changed. */
  private checkDayilyVitality() {
    this.checkMergeSwop();
    this.checkMergeLottery();
  }

  private onDaily() {
    this.checkSwopWord();
    this.checkMergeRechargeTipNum();
    this.checkMergeLogin();
    this.checkMergeLottery();
    this.checkMergeGiftTip();
    this.checkFiveDays();
  }

  private startMergeRecharge() {
    // The group is settled first, since the tip is counted for its offers. The two starts below
    // keep this order.
    this.checkMergeRechargeGroup();
    this.checkMergeRechargeTipNum();
  }

  private startMergeLogin() {
    this.checkMergeLoginGroup();
    this.checkMergeLogin();
  }

  private startMergeLottery() {
    this.checkMergeLotteryGroup();
    this.checkMergeLottery();
  }
}
