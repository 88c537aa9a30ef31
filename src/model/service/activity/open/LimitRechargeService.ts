/*
 * Makes the offer once a first payment is known and the activity is running, and drops it when the
 * activity no longer runs. The server's answers write the paid sum, the taken stages and the daily
 * time into giftData. After such a write changed() has the offer recompute itself and its red dot,
 * so new data must be stored before that call. The receive methods just send; the bookkeeping and
 * the award window wait for the answer.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { Service } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { LimitTotalRecharge } from '@/model/meta/shop/LimitTotalRecharge';
import { DateUtil } from '@/utils/DateUtil';
import { REMOTE } from './openActivity';

/**
 * Key into profile.firstRechargeTimes; a truthy entry there counts as paid.
 */
const FIRST_RECHARGE = 1;

declare module '@/core/mvc' {
  interface Answers {
    31201: number; // NT$ paid so far
    31202: number; // the stage whose award was taken
    31203: { id: number; num: number }[] | null; // the daily award
  }
  interface Notifications {
    LIMIT_TOTAL_RECHARGE_RECEIVED: undefined;
  }
}

/** After the first payment, all that is paid adds up to awards for some days. */
export class LimitRechargeService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(31201, this.setLimitTotalRechargeMoney);
    this.onRpc(31202, this.setLimitTotalRechargeReceive);
    this.onRpc(31203, this.setLimitTotalRechargeDaily);
    this.onActivity(ActivityId.LIMIT_RECHARGE, { start: this.checkOffer, stop: this.reset });
  }

  override onInitialize() {
    super.onInitialize();
    // Of the first payment the profile may know later than this offer hears of its sum.
    GameData.profile.onUpdate(this, this.makeOffer);
    // The daily check also drops an offer whose activity ended without a stop event reaching this
    // service.
    DateUtil.onDaily(this, this.checkOffer);
    this.checkOffer();
  }

  receiveLimitTotalRechargeAward(templateId: number): void {
    const stage = GameData.giftData.limitTotalRecharge?.receivedArray.find((one) => one.templateId === templateId);
    // An unknown stage or one that can't be received yet sends nothing.
    if (stage?.canReceive) this.rpcOnce(REMOTE, 'receiveLimitTotalRechargeAward', [templateId]);
  }

  receiveLimitTotalRechargeDaily(): void {
    this.rpcOnce(REMOTE, 'receiveLimitTotalRechargeDaily');
  }

  /** The offer comes with the first payment, and goes with its activity. */
  private checkOffer() {
    const { giftData, activityData, featureData } = GameData;
    // This can't undo the removal below: makeOffer makes nothing while the activity isn't running.
    this.makeOffer();
    if (giftData.limitTotalRecharge && !activityData.isActivityRunning(ActivityId.LIMIT_RECHARGE)) {
      giftData.limitTotalRecharge = null;
      featureData.openFeatureList(FeatureId.LIMIT_RECHARGE);
    }
    this.changed();
  }

  private reset() {
    // The sums are cleared before checkOffer, so an offer that is still there recomputes from
    // zeros and not from the last run.
    Object.assign(GameData.giftData, {
      limitTotalRechargeMoney: 0,
      limitTotalRechargeReceiveds: [],
      limitTotalRechargeDailyTime: 0,
    });
    this.checkOffer();
  }

  /**
   * It may be called any number of times, because an existing offer is kept and just a missing one
   * is made.
   */
  private makeOffer() {
    const { giftData, profile, activityData, featureData } = GameData;
    const isPaid = !!profile.firstRechargeTimes[FIRST_RECHARGE];
    if (!isPaid || giftData.limitTotalRecharge || !activityData.isActivityRunning(ActivityId.LIMIT_RECHARGE)) return;
    giftData.limitTotalRecharge = new LimitTotalRecharge();
    featureData.openFeatureList(FeatureId.LIMIT_RECHARGE);
    this.changed();
  }

  private changed() {
    const { limitTotalRecharge: offer } = GameData.giftData;
    offer?.update();
    offer?.checkRedTip();
  }

  private setLimitTotalRechargeMoney(money: number) {
    GameData.giftData.limitTotalRechargeMoney = money;
    this.makeOffer();
    this.changed();
  }

  private setLimitTotalRechargeReceive(templateId: number) {
    this.answered('receiveLimitTotalRechargeAward', templateId);
    const { giftData } = GameData;
    // The stage is picked before changed() updates the offer, and its awards are shown at the end.
    // Without an offer the id is still recorded, but no window opens.
    const stage = giftData.limitTotalRecharge?.receivedArray.find((one) => one.templateId === templateId);
    giftData.limitTotalRechargeReceiveds = [...giftData.limitTotalRechargeReceiveds, templateId];
    this.changed();
    this.notify('LIMIT_TOTAL_RECHARGE_RECEIVED');
    if (stage) AwardResultView.alert({ awardList: stage.awards });
  }

  private setLimitTotalRechargeDaily(awards: { id: number; num: number }[] | null) {
    this.answered('receiveLimitTotalRechargeDaily');
    const { giftData } = GameData;
    // The pending call is already marked as answered here, so without an offer just the time and
    // the window are skipped.
    if (!giftData.limitTotalRecharge) return;
    giftData.limitTotalRechargeDailyTime = DateUtil.now();
    this.changed();
    // With null the day still counts as taken, but no window opens.
    if (awards) AwardResultView.alert({ awardList: AwardItem.mergeAwardItemListSort(awards, true) });
  }
}
