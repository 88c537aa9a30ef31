/*
 * Runs two games of chance: a daily lottery with awards for the number of draws, and a cat that
 * takes jade and gives jade back. Requests only go out here, and the handlers write the counts
 * into the shared activity record before the red dots are checked. A draw's result is offered to
 * the screens by a notification first, and the award window opens only if none of them has claimed
 * it. Counts end in different ways: those of the lottery with a period of several days, those of
 * the cat with the day.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { FortuneCatData } from '@/model/meta/activity/FortuneCatData';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { REMOTE } from './CommonMilestones';
import { CommonPermits } from './CommonPermits';

export const LOTTERY = 30002;
const LOTTERY_DRAWS = 2124;
const LOTTERY_PERIOD = 4502;

export const FORTUNE_CAT = 31011;

declare module '@/core/mvc' {
  interface Answers {
    46601: {
      /** The place on the wheel, from 1. */
      pos: number;
      award: Goods;
      dailyLotteryCount?: number;
      dailyLotteryEnsure?: number;
      dailyLotteryEnsureCount?: number;
    };
    46602: number; // the award for draws that was taken
    /**
     * Only the id is sure to be there. setFortuneCatList puts 0 for the amounts that are left out.
     */
    46603: (Pick<FortuneCatData, 'id'> & Partial<FortuneCatData>)[];
    46604: number; // a day of the fortune cat has begun, ms
    46605: number; // the jade that a draw has brought
    46606: number; // what was paid today, as the cat counts it
  }
  interface Notifications {
    /** The place of the prize, from 1. */
    DAILY_LOTTERY_RESULT: number;
    DAILY_LOTTERY_PERIOD_REFRESH: undefined;
    DAILY_LOTTERY_TIME_REFRESH: undefined;
    /** The jade that came back. */
    FORTUNE_CAT_RESULT: number;
  }
}

/** The daily lottery and the fortune cat. Its codes begin at 46601. */
export abstract class CommonLotteries extends CommonPermits {
  /** A screen shows the prize that has just been drawn. */
  private isPrizeTaken = false;
  /**
   * Plays the same part for the cat. It means something only while the notification is being sent:
   * it is cleared just before and read right after.
   */
  private isFortuneTaken = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(46601, this.setDailyLotteryResult);
    this.onRpc(46602, this.setDailyLotteryProgressAward);
    this.onRpc(46603, this.setFortuneCatList);
    this.onRpc(46604, this.setFortuneCatStart);
    this.onRpc(46605, this.setFortuneCatResult);
    this.onRpc(46606, this.setFortuneCatRecharge);
  }

  override onInitialize() {
    super.onInitialize();
    // The progress entries have to exist before the tip is checked or an award comes in, as both
    // look them up on the record.
    GameData.profile.activityData.initDailyLotteryProgressAwardList();
  }

  dailyLottery(): void {
    this.rpcOnce(REMOTE, 'dailyLottery');
  }

  /** Whoever hears of the result says so, and shows the prize in the end. Without a screen the player sees it at once. */
  takeDailyLotteryPrize(): void {
    this.isPrizeTaken = true;
  }

  receiveDailyLotteryProgress(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveDailyLotteryProgress', [templateId]);
  }

  /** The draws are counted in periods of some days, from the day on which the lottery opens. */
  checkDailyLottery(): void {
    const { featureData, globalInfo, profile } = GameData;
    const { activityData: record } = profile;
    // The feature first gets a chance to open and is then asked again. Once the refresh time is of
    // today, the rest is skipped, so a period can be ended only by the first check of a day.
    if (!featureData.isFeatureOpen(LOTTERY)) featureData.openFeatureList(LOTTERY);
    if (!featureData.isFeatureOpen(LOTTERY) || DateUtil.isToday(record.dailyLotteryRefreshTime)) return;
    const length = ConstantTemplate.getIntValue(LOTTERY_PERIOD);
    const firstDay = GameConfig.getFeatureTemplate(LOTTERY)?.openDay ?? 1;
    // With a length of 7 and a first day of 3, days 3 to 9 give ceil(1/7) to ceil(7/7), which is
    // period 1, and day 10 gives ceil(8/7), period 2.
    const periodOf = (day: number) => Math.ceil((day - firstDay + 1) / length);
    // The 1 turns an offset into a day number, as the opening day itself is day 1. A time before
    // the opening is raised to day 1 below.
    const lastDay = DateUtil.getOffsetOfTowDate(globalInfo.openTime, record.dailyLotteryRefreshTime) + 1;
    // Without an earlier refresh there is no period to compare with, so the counts stay and only
    // the time is stored.
    if (record.dailyLotteryRefreshTime && periodOf(Math.max(1, lastDay)) !== periodOf(globalInfo.getOpenDay())) {
      record.setData({ dailyLotteryCount: 0, dailyLotteryEnsure: 0, dailyLotteryEnsureCount: 0 });
      // The claims must be emptied before the entries are built again, so that the new period
      // doesn't begin with the old claims.
      record.dailyLotteryReceiveds = [];
      record.initDailyLotteryProgressAwardList();
      this.notify('DAILY_LOTTERY_PERIOD_REFRESH');
    }
    record.dailyLotteryRefreshTime = DateUtil.now();
    record.update();
    this.notify('DAILY_LOTTERY_TIME_REFRESH');
  }

  checkDailyLotteryTip(): void {
    GameUtil.addCallLater(this, this.doCheckDailyLotteryTip);
  }

  private doCheckDailyLotteryTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(LOTTERY)) return;
    const isDue = profile.activityData.dailyLotteryProgressAwardList.some(({ available }) => available);
    // The dot is 1 if a draw is left, an award waits, or both.
    featureData.getFeature(LOTTERY).setTipNum(+(profile.getCd(LOTTERY_DRAWS).getValue() > 0 || isDue));
  }

  private setDailyLotteryResult({ pos, award, ...counts }: Answers[46601]) {
    this.answered('dailyLottery');
    const { activityData: record } = GameData.profile;
    // Counts missing from the reply become 0 and don't keep their old value: the zeros come first,
    // and what was sent overrides them.
    record.setData({ dailyLotteryCount: 0, dailyLotteryEnsure: 0, dailyLotteryEnsureCount: 0, ...counts });
    record.initDailyLotteryProgressAwardList();
    record.update();
    this.checkDailyLotteryTip();
    // Cleared before the notification, so that a claim from an earlier draw can't hide this prize.
    // A listener has to call takeDailyLotteryPrize while it is being notified; later is too late,
    // as the flag is read on the next line.
    this.isPrizeTaken = false;
    this.notify('DAILY_LOTTERY_RESULT', pos);
    if (!this.isPrizeTaken) AwardResultView.alert({ awardList: [award], notMerge: true });
  }

  private setDailyLotteryProgressAward(templateId: number) {
    this.answered('receiveDailyLotteryProgress', templateId);
    const { activityData: record } = GameData.profile;
    const entry = record.dailyLotteryProgressAwardMap[templateId];
    // Without the entry the claim isn't stored and no window opens, though the request was marked
    // as answered above.
    if (!entry) return;
    const { award } = entry.getTemplate();
    if (award) AwardResultView.alert({ awardList: [award], notMerge: true });
    record.dailyLotteryReceiveds = [...record.dailyLotteryReceiveds, templateId];
    // The entry is changed by hand here, as the list isn't built again. Both flags are needed: the
    // tip looks only at `available`.
    entry.available = false;
    entry.received = true;
    entry.update();
    this.checkDailyLotteryTip();
  }

  /** Pays jade for the next draw of the day. */
  fortuneCat(): void {
    this.rpcOnce(REMOTE, 'fortuneCat');
  }

  /** As `takeDailyLotteryPrize`: whoever says so shows it in the end. */
  takeFortune(): void {
    this.isFortuneTaken = true;
  }

  showFortune(jade: number): void {
    AwardResultView.alert({ awardList: [{ id: JADE, num: jade }] });
  }

  /** A new day begins without draws and payments; its steps come from the server. */
  initFortuneCat(): void {
    const { activityData: record } = GameData.profile;
    if (DateUtil.isToday(record.fortuneCatRefreshTime)) return;
    // Storing the time makes further calls on the same day return early, so draws made since are
    // not wiped.
    record.setData({ fortuneCatNum: 0, fortuneCatRechargeMoney: 0, fortuneCatRefreshTime: DateUtil.now() });
  }

  checkFortuneCat(): void {
    GameUtil.addCallLater(this, this.doCheckFortuneCat);
  }

  private doCheckFortuneCat() {
    const { featureData, profile, itemData } = GameData;
    if (!featureData.isFeatureOpen(FORTUNE_CAT)) return;
    const { activityData: record } = profile;
    const most = profile.getVipTemplate()?.fortuneCount ?? 0;
    // A step needs both the VIP level and the payments of the day. With steps 1 to 4 at 0, 10, 50
    // and 100, a VIP limit of 3 and 60 paid, steps 1 to 3 are unlocked and the total is 3. The 0
    // in Math.max covers a day with none unlocked.
    const unlocked = record.fortuneCatList.filter(
      ({ id, recharge }) => id <= most && recharge <= record.fortuneCatRechargeMoney,
    );
    record.fortuneCatTotal = Math.max(0, ...unlocked.map(({ id }) => id));
    record.update();
    const next = record.fortuneCatMap[record.fortuneCatNum + 1];
    // After 2 of 3 draws the next step is 3, and the dot lights only if the player has the jade it
    // costs. A step that isn't in the map counts as costing nothing.
    const isDue = record.fortuneCatNum < record.fortuneCatTotal && itemData.checkItemIsEnough(JADE, next?.consume ?? 0);
    featureData.getFeature(FORTUNE_CAT).setTipNum(+isDue);
  }

  private setFortuneCatList(steps: Answers[46603] = []) {
    const { activityData: record } = GameData.profile;
    // The zeros stand first so that the sent values win. Without them a missing recharge would
    // fail the comparison in doCheckFortuneCat, and the step would stay locked.
    const list = steps.map((step) => ({ recharge: 0, consume: 0, minAward: 0, maxAward: 0, ...step }));
    record.fortuneCatList = list;
    record.fortuneCatMap = Object.fromEntries(list.map((step) => [step.id, step]));
    record.update();
    this.checkFortuneCat();
  }

  private setFortuneCatStart(time: number) {
    const { activityData: record } = GameData.profile;
    record.setData({ fortuneCatRechargeMoney: 0, fortuneCatNum: 0, fortuneCatRefreshTime: time });
    // The old steps go as well, so the total is 0 and the dot stays out until a new list arrives
    // with 46603.
    record.fortuneCatList = [];
    record.fortuneCatMap = {};
    this.checkFortuneCat();
  }

  private setFortuneCatResult(jade: number) {
    this.answered('fortuneCat');
    // The draw is counted before the notification, so a listener already sees the state after it.
    GameData.profile.activityData.fortuneCatNum++;
    this.checkFortuneCat();
    this.isFortuneTaken = false;
    this.notify('FORTUNE_CAT_RESULT', jade);
    if (!this.isFortuneTaken) this.showFortune(jade);
  }

  private setFortuneCatRecharge(money: number) {
    // This is the sum of the day and not one payment. It can unlock further steps, hence the
    // check.
    GameData.profile.activityData.fortuneCatRechargeMoney = money;
    this.checkFortuneCat();
  }
}
