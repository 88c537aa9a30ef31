/*
 * Connects a range of small activities to the moments when they must act. The table `followed`
 * gives what to do at the start and the stop of an activity, `onDaily` goes through the checks
 * that depend on the date, and `getWatched` pairs records with the checks that depend on them.
 * Templates are requested in one step and stored in another, when the answer comes. `onInitialize`
 * sets up the funds, runs the first daily round and begins to watch; `onUninitialize` ends the
 * timers and the watches.
 */
import { JADE, MONEY_SHOP } from '@/conf/goods';
import type { Notice } from '@/core/mvc';
import type { VipPassTemplate, WeChatTemplate } from '@/model/meta/activity/CommonActivityData';
import { milestones } from '@/model/meta/activity/milestones';
import { GameData } from '@/model/meta/GameData';
import type { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { CommonCircleExchange } from './common/CommonCircleExchange';
import { QUESTION_TAB } from './common/CommonCircleGifts';
import { DAILY_DEALS, FUND_HUB, VIDEO_GIFTS } from './common/CommonGifts';
import { FORTUNE_CAT, LOTTERY } from './common/CommonLotteries';
import { REMOTE, TODAY_FIRST_RECHARGE } from './common/CommonMilestones';

/**
 * The numbers here are of different kinds: this one is a feature, 2161 and 2156 go to
 * `profile.getCd`, and 34600001 is an item.
 */
const CIRCLE_TREASURE = 3100807;
const CIRCLE_TREASURE_DIGS = 2161;
const CIRCLE_EXCHANGE_TOKEN = 34600001;
const DAILY_QUESTIONS = 2156;

/**
 * A feature, looked at again whenever an answer 46102 has been stored.
 */
const OFFICIAL_ACCOUNT = 5029;

declare module '@/core/mvc' {
  interface Answers {
    // Null while there is none.
    46101: VipPassTemplate | null;
    /**
     * Null is stored like a template, so it clears the one held before.
     */
    46102: WeChatTemplate | null;
  }
  interface Notifications {
    LOTTERY_REBATE_TIP_REFRESH: undefined;
  }
}

/** The small activities that are no event of their own. Each family is a link in `common/`; this one says when they act. */
export class CommonActivityService extends CommonCircleExchange {
  /** By activity. */
  private readonly followed: Record<number, { start?(): void; stop?(): void }> = {
    3001: { start: () => this.setTiers(milestones.totalRecharge) },
    3017: { start: () => this.setTiers(milestones.totalConsume) },
    3018: { start: () => this.setTiers(milestones.singleRecharge) },
    3019: { start: () => this.setTiers(milestones.totalLogin) },
    3003: { start: () => this.resetSevenDayLogin(), stop: () => this.stopSevenDayLogin() },
    3020: { start: () => this.resetQuestionnaire() },
    3022: { start: () => this.startFund(3022, 1), stop: () => this.onStopFundGift(1) },
    3023: { start: () => this.startFund(3023, 2), stop: () => this.onStopFundGift(2) },
    3028: { start: () => this.resetThreeLogin() },
    3029: { start: () => this.renewLotteryRebate(), stop: () => this.renewLotteryRebate() },
    3031: { start: () => this.checkCircleGift() },
    3032: { start: () => this.onStopDailyQuestion(), stop: () => this.onStopDailyQuestion() },
    3034: { start: () => this.resetCircleExchangeList() },
    3036: { stop: () => this.resetCircleTreasureData() },
    4000: { start: () => this.getVipPassTemplate() },
    4001: { start: () => this.getWeChatTemplate() },
  };

  override onRegister() {
    super.onRegister();
    // The two requests return nothing to their callers; the templates arrive here, by the number
    // of the answer.
    this.onRpc(46101, this.setVipPassTemplate);
    this.onRpc(46102, this.setWeChatTemplate);
    this.onNotify('ACTIVITY_START', this.onActivityStart);
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
  }

  override onInitialize() {
    super.onInitialize();
    // Comes before `onDaily`, which counts the tip of the funds.
    this.initFundGiftData();
    DateUtil.onDaily(this, this.onDaily);
    DateUtil.onDaily(this, this.onFundGiftDaily);
    // The timer is for the days to come; the current day gets its round here.
    this.onDaily();
    this.checkPermitTips();
    this.checkSevenDayLoginTip();
    this.checkMovieGiftTip();
    this.getQuestionnaire();
    this.checkQuestionnaireTip();
    this.checkLotteryRebateTip();
    this.checkDailyQuestionTip();
    this.checkCircleExchangeTip();
    this.checkCircleTreasureTip();
    this.getVipPassTemplate();
    this.getWeChatTemplate();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
  }

  override onUninitialize() {
    super.onUninitialize();
    DateUtil.offDaily(this, this.onDaily);
    DateUtil.offDaily(this, this.onFundGiftDaily);
    // The list is built again and not kept from the start, so an entry must yield the same record
    // and the same method as before for its watch to end.
    for (const [data, check] of this.getWatched()) data.offUpdate(this, check);
  }

  /**
   * Asked at the login and at each start of activity 4000; 4001 does the same for the other
   * template.
   */
  getVipPassTemplate(): void {
    this.rpc(REMOTE, 'getVipPassTemplate');
  }

  getWeChatTemplate(): void {
    this.rpc(REMOTE, 'getWeChatTemplate');
  }

  private onDaily() {
    this.checkDailyActivity();
    this.checkDirectBuyGiftTip();
    this.checkDailyDiscount();
    this.checkSevenDayLogin();
    // Renewed before the tip is counted, so that the tip speaks of the new day's gifts.
    // `initFortuneCat` and `checkFortuneCat` below keep the same order.
    this.renewMovieGifts();
    this.checkMovieGiftTip();
    this.checkTodayFirstRechargeTip();
    this.checkDailyLottery();
    this.checkDailyLotteryTip();
    this.checkDailyDealGiftTip();
    this.checkFundGiftTip();
    this.checkThreeLoginTip();
    this.checkCircleGift();
    GameData.featureData.openFeatureList(TODAY_FIRST_RECHARGE);
    this.checkDailyQuestionTip();
    this.initFortuneCat();
    this.checkFortuneCat();
    this.checkContinuousRechargeTip();
    // What is left of them is news again.
    this.checkTotalRecharge();
    this.checkTotalConsume();
    this.checkTotalLogin();
    this.checkSingleRecharge();
  }

  private onActivityStart({ data: activity }: Notice<'ACTIVITY_START'>) {
    // An activity without an entry, or with a stop alone such as 3036, passes through the optional
    // calls and nothing happens.
    this.followed[activity.id]?.start?.();
  }

  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    // A stop that is told late must not drop what the profile has brought of the next run.
    if (!activity.isRunning()) this.followed[activity.id]?.stop?.();
  }

  /**
   * The group must be added before the tip is counted. Activity 3022 comes with gift type 1 and
   * 3023 with type 2, so a start of 3023 adds the group (3023, 2).
   */
  private startFund(activityId: number, giftType: number) {
    this.addFundGiftGroup(activityId, giftType);
    this.checkFundGiftTip();
  }

  /**
   * Serves the start and the stop alike. The reset comes first, so whoever hears the notification
   * finds the new state.
   */
  private renewLotteryRebate() {
    this.resetLotteryRebate();
    this.notify('LOTTERY_REBATE_TIP_REFRESH');
  }

  private setVipPassTemplate(template: VipPassTemplate | null) {
    // An answer of null is stored as it is; watchers are told even then, so that they can take
    // away what they show.
    GameData.commonActivityData.vipPassTemplate = template;
    GameData.commonActivityData.update();
  }

  private setWeChatTemplate(template: WeChatTemplate | null) {
    GameData.commonActivityData.weChatTemplate = template;
    // The template is stored before this and before the update, so both work with the new one.
    GameData.featureData.openFeatureList(OFFICIAL_ACCOUNT);
    GameData.commonActivityData.update();
  }

  /**
   * The methods are listed without their object, which `onUpdate` and `offUpdate` get as their
   * first argument. One check may stand with several records: `checkFortuneCat` follows both an
   * item and a feature.
   */
  private getWatched(): [data: Updater, check: () => void][] {
    const { profile, itemData, featureData, shopData } = GameData;
    // There may be no such shop; its pair is then left out of the list.
    const shop = shopData.getShop(MONEY_SHOP);
    return [
      [profile.getCd(CIRCLE_TREASURE_DIGS), this.checkCircleTreasureTip],
      [profile.getCd(DAILY_QUESTIONS), this.checkDailyQuestionTip],
      ...(shop ? [[shop, this.checkCircleGift] as [Updater, () => void]] : []),
      [itemData.getDefaultItem(CIRCLE_EXCHANGE_TOKEN), this.refreshCircleExchangeList],
      [itemData.getDefaultItem(JADE), this.checkFortuneCat],
      [featureData.getFeature(CIRCLE_TREASURE), this.checkCircleNpcStatus],
      // They wait for the player's level.
      [featureData.getFeature(LOTTERY), this.checkDailyLotteryTip],
      [featureData.getFeature(FORTUNE_CAT), this.checkFortuneCat],
      [featureData.getFeature(DAILY_DEALS), this.checkDailyDealGiftTip],
      [featureData.getFeature(VIDEO_GIFTS), this.checkMovieGiftTip],
      [featureData.getFeature(FUND_HUB), this.checkFundGiftTip],
      [featureData.getFeature(QUESTION_TAB), this.checkDailyQuestionTip],
    ];
  }
}
