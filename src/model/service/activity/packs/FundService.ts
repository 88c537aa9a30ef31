/*
 * Runs the funds, each tied to an activity that creates its group on starting and removes it on
 * ending. Those groups, kept in fundGiftData by kind of fund, are the state that the methods
 * share. Requests change nothing by themselves; the answers mark days, boxes and purchases in the
 * group and then have the dots checked. An answer for a fund without a group changes no group.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView, type Goods } from '@/core/ui';
import { FUNDS } from '@/model/meta/activity/FundGiftData';
import type { FundRecord } from '@/model/meta/activity/FundGiftGroup';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { DailyService, REMOTE } from '../DailyService';

export const DAILY_BOX = 5503;

interface FundPaid {
  giftId: number;
  day: number;
  chooseIndex: number;
  /**
   * May be absent, and then no award window is shown.
   */
  awardItem?: Goods;
}

declare module '@/core/mvc' {
  interface Answers {
    46407: FundPaid; // what a day has paid
    46408: number; // the kind of the fund whose daily box was taken
    46409: FundRecord; // a fund has begun, or was bought
  }
  interface Notifications {
    FUND_GIFT_REFRESH: undefined;
  }
}

/** Funds, which pay something on each day once they were bought. */
export class FundService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46407, this.onFundGiftReceive);
    this.onRpc(46408, this.setDailyFundGift);
    this.onRpc(46409, this.setFund);
    // Object.entries gives the keys as strings, so the activity's id is turned back into a number.
    for (const [id, giftType] of Object.entries(FUNDS)) {
      const start = () => this.startFund(Number(id), giftType);
      this.onActivity(Number(id), { start, stop: () => this.stopFund(giftType) });
    }
  }

  override onInitialize() {
    super.onInitialize();
    for (const [id, giftType] of Object.entries(FUNDS)) {
      // Brings the groups in line with the activities as they stand at initialising, so a fund
      // that is not running leaves no group behind.
      if (GameData.activityData.isActivityRunning(Number(id))) this.startFund(Number(id), giftType);
      else this.stopFund(giftType);
    }
  }

  /** `chooseIndex`: which of the day's awards. */
  receiveFundGift(templateId: number, chooseIndex: number): void {
    // The templateId has to be the gift's id times 100 plus the day, since onFundGiftReceive
    // settles the request by that number.
    this.rpcOnce(REMOTE, 'receiveFundGift', [templateId, chooseIndex]);
  }

  receiveDailyFundGift(giftType: number): void {
    this.rpcOnce(REMOTE, 'receiveDailyFundGift', [giftType]);
  }

  protected override dependsOn() {
    return [GameData.featureData.getFeature(FeatureId.FUNDS)];
  }

  /** Another day can be taken, and the box again. */
  protected override onDaily() {
    // No data changes here; the update makes listeners look again, as what can be taken depends on
    // the day.
    for (const fund of Object.values(GameData.fundGiftData.giftGroupMap)) fund.update();
    this.checkTip();
  }

  private startFund(activityId: number, giftType: number) {
    // The group is added before the notice goes out, so that whoever hears it can already find the
    // fund.
    GameData.fundGiftData.addGiftGroup(activityId, giftType);
    this.notify('FUND_GIFT_REFRESH');
    this.checkTip();
  }

  private stopFund(giftType: number) {
    // The group is gone before the notice, so listeners no longer meet the ended fund.
    delete GameData.fundGiftData.giftGroupMap[giftType];
    this.notify('FUND_GIFT_REFRESH');
    this.checkTip();
  }

  protected countTip() {
    for (const feature of GameData.featureData.getFeature(FeatureId.FUNDS).openChildren) {
      // An open feature whose fund has no group gets 0, which clears a dot left from an earlier
      // run.
      feature.setTipNum(GameData.fundGiftData.getFundGiftGroup(feature.id)?.checkRedTip() ?? 0);
    }
  }

  private onFundGiftReceive({ giftId, day, chooseIndex, awardItem }: FundPaid) {
    // Rebuilds the id that was requested: gift 12 on day 3 gives 12 * 100 + 3 = 1203.
    this.answered('receiveFundGift', giftId * 100 + day);
    const fund = GameData.fundGiftData.giftGroupMap[GameConfig.getFundGiftTypeTemplate(giftId)?.type ?? 0];
    fund?.setGiftReceive(day, chooseIndex);
    fund?.update();
    if (awardItem) AwardResultView.alert({ awardList: [awardItem] });
    this.checkTip();
  }

  private setDailyFundGift(giftType: number) {
    this.answered('receiveDailyFundGift', giftType);
    const fund = GameData.fundGiftData.giftGroupMap[giftType];
    // The answer names just the kind of fund, so the time of taking the box is set here.
    if (fund) fund.dailyReceiveTime = DateUtil.now();
    fund?.update();
    AwardResultView.alert({ awardList: ConstantTemplate.getAwardItemList(DAILY_BOX) });
    this.checkTip();
  }

  private setFund(record: FundRecord) {
    const fund = GameData.fundGiftData.giftGroupMap[record.giftType];
    // The record is merged into a group that exists already; it does not create one.
    fund?.change(record);
    this.checkTip();
  }
}
