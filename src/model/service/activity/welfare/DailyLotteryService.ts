import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { DailyService, REMOTE } from '../DailyService';

export const PERIOD = 4502;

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
  }
  interface Notifications {
    /** The place of the prize, from 1. */
    DAILY_LOTTERY_RESULT: number;
    DAILY_LOTTERY_PERIOD_REFRESH: undefined;
    DAILY_LOTTERY_TIME_REFRESH: undefined;
  }
}

/** The wheel of the day, and awards for a number of draws. */
export class DailyLotteryService extends DailyService {
  private readonly record = GameData.profile.activityData.dailyLottery;
  /** A screen shows the prize that has just been drawn. */
  private isPrizeTaken = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(46601, this.setDailyLotteryResult);
    this.onRpc(46602, this.setDailyLotteryProgressAward);
  }

  override onInitialize() {
    this.record.initDailyLotteryProgressAwardList();
    super.onInitialize();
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
  private checkDailyLottery() {
    const { featureData, globalInfo } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.DAILY_LOTTERY)) featureData.openFeatureList(FeatureId.DAILY_LOTTERY);
    if (!featureData.isFeatureOpen(FeatureId.DAILY_LOTTERY) || DateUtil.isToday(this.record.dailyLotteryRefreshTime))
      return;
    const length = ConstantTemplate.getIntValue(PERIOD);
    const firstDay = GameConfig.getFeatureTemplate(FeatureId.DAILY_LOTTERY)?.openDay ?? 1;
    const periodOf = (day: number) => Math.ceil((day - firstDay + 1) / length);
    const lastDay = DateUtil.getOffsetOfTowDate(globalInfo.openTime, this.record.dailyLotteryRefreshTime) + 1;
    if (this.record.dailyLotteryRefreshTime && periodOf(Math.max(1, lastDay)) !== periodOf(globalInfo.getOpenDay())) {
      this.record.setData({ dailyLotteryCount: 0, dailyLotteryEnsure: 0, dailyLotteryEnsureCount: 0 });
      this.record.dailyLotteryReceiveds = [];
      this.record.initDailyLotteryProgressAwardList();
      this.notify('DAILY_LOTTERY_PERIOD_REFRESH');
    }
    this.record.dailyLotteryRefreshTime = DateUtil.now();
    this.record.update();
    this.notify('DAILY_LOTTERY_TIME_REFRESH');
  }

  protected override onDaily() {
    this.checkDailyLottery();
    this.checkTip();
  }

  /** It waits for the player's level. */
  protected override dependsOn() {
    const { featureData, profile } = GameData;
    return [featureData.getFeature(FeatureId.DAILY_LOTTERY), profile.getCd(CounterId.DAILY_LOTTERY)];
  }

  protected countTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(FeatureId.DAILY_LOTTERY)) return;
    const isDue = this.record.dailyLotteryProgressAwardList.some(({ available }) => available);
    featureData
      .getFeature(FeatureId.DAILY_LOTTERY)
      .setTipNum(+(profile.getCd(CounterId.DAILY_LOTTERY).getValue() > 0 || isDue));
  }

  private setDailyLotteryResult({ pos, award, ...counts }: Answers[46601]) {
    this.answered('dailyLottery');
    this.record.setData({ dailyLotteryCount: 0, dailyLotteryEnsure: 0, dailyLotteryEnsureCount: 0, ...counts });
    this.record.initDailyLotteryProgressAwardList();
    this.record.update();
    this.checkTip();
    this.isPrizeTaken = false;
    this.notify('DAILY_LOTTERY_RESULT', pos);
    if (!this.isPrizeTaken) AwardResultView.alert({ awardList: [award], notMerge: true });
  }

  private setDailyLotteryProgressAward(templateId: number) {
    this.answered('receiveDailyLotteryProgress', templateId);
    const entry = this.record.dailyLotteryProgressAwardMap[templateId];
    if (!entry) return;
    const { award } = entry.getTemplate();
    if (award) AwardResultView.alert({ awardList: [award], notMerge: true });
    this.record.dailyLotteryReceiveds = [...this.record.dailyLotteryReceiveds, templateId];
    entry.available = false;
    entry.received = true;
    entry.update();
    this.record.update();
    this.checkTip();
  }
}
