/*
 * Keeps track of four milestones, of the awards for today's recharge and of those for recharging
 * over several days. The milestones share one set of code: a Milestone object names the fields of
 * the record, the tier class, the feature and the activity, and setTiers, setReceived and
 * checkMilestone work through those names. Progress and tiers arrive in separate messages and in
 * no fixed order, so each of them ends in checkMilestone, which brings the two together. The other
 * two kinds have lists and dots of their own and use the same request and reply pattern.
 */
import { ContinuousRechargeTemplate } from '@/conf/activity/ContinuousRechargeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { Answers } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { TierRecord } from '@/model/meta/activity/MilestoneTier';
import { type Milestone, milestones } from '@/model/meta/activity/milestones';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { GameUtil } from '@/utils/GameUtil';
import { CommonSnapshots } from './CommonSnapshots';

/**
 * The classes built on this one send their requests to the same remote object, so a change here
 * reaches them all.
 */
export const REMOTE = 'commonActivityRO';
export const TODAY_FIRST_RECHARGE = 30001;
const CONTINUOUS_RECHARGE = 1010104;

const { totalRecharge, totalConsume, singleRecharge, totalLogin } = milestones;

declare module '@/core/mvc' {
  interface Answers {
    /**
     * The keys are taken from the milestone descriptions: a number under each progress field and a
     * flag under each flag field. All may be left out.
     */
    46201: Partial<Record<Milestone['progress'], number> & Record<Milestone['flag'], boolean>>;
    // The tiers of each milestone
    46202: TierRecord[];
    46203: TierRecord[];
    46204: TierRecord[];
    46205: TierRecord[];
    // The tier that was claimed
    46206: TierRecord;
    46207: TierRecord;
    46208: TierRecord;
    46209: TierRecord;
    46210: { todayRecharge: number; todayRechargeRefreshTime: number };
    46211: number; // the award of today's recharge that was taken
    46212: number; // the award of the continuous recharge that was taken
    46213: { continuousStage: number; continuousDay?: number; continuousAwards?: number[] };
  }
  interface Notifications {
    CONTINUOUS_RECHARGE_RECEIVE: undefined;
    TODAY_RECHARGE_UPDATE: undefined;
  }
}

/** Awards for paying, spending and logging in: the four milestones, today's recharge and the continuous recharge. */
export abstract class CommonMilestones extends CommonSnapshots {
  override onRegister() {
    super.onRegister();
    this.onRpc(46201, this.setMilestoneProgress);
    // The four lists and the four claims differ only in the milestone, so small arrow functions
    // add it. They also keep `this`, which the handlers passed by name have to get from onRpc.
    this.onRpc(46202, (list) => this.setTiers(totalRecharge, list));
    this.onRpc(46203, (list) => this.setTiers(totalConsume, list));
    this.onRpc(46204, (list) => this.setTiers(singleRecharge, list));
    this.onRpc(46205, (list) => this.setTiers(totalLogin, list));
    this.onRpc(46206, (tier) => this.setReceived(totalRecharge, 'receiveTotalRecharge', tier));
    this.onRpc(46207, (tier) => this.setReceived(totalConsume, 'receiveTotalConsume', tier));
    this.onRpc(46208, (tier) => this.setReceived(singleRecharge, 'receiveSingleRecharge', tier));
    this.onRpc(46209, (tier) => this.setReceived(totalLogin, 'receiveTotalLogin', tier));
    this.onRpc(46210, this.setTodayRechargeUpdate);
    this.onRpc(46211, this.setTodayFirstRecharge);
    this.onRpc(46212, this.setContinuousRechargeReceive);
    this.onRpc(46213, this.setContinuousRecharge);
  }

  override onInitialize() {
    super.onInitialize();
    const { activityData: record } = GameData.profile;
    record.setTodayRechargeList();
    // Lists from before a reconnect may lack a claim, or be those of another run.
    if (record.totalRechargeActivityList.length) this.getTotalRechargeList();
    if (record.totalConsumeActivityList.length) this.getTotalConsumeList();
    if (record.singleRechargeActivityList.length) this.getSingleRechargeList();
    if (record.totalLoginActivityList.length) this.getTotalLoginList();
  }

  getTotalRechargeList(): void {
    // Sent with rpc and not rpcOnce, like the other three lists; their handlers mark no request as
    // answered. The claims below do so with the template id.
    this.rpc(REMOTE, 'getTotalRechargeList');
  }

  getTotalConsumeList(): void {
    this.rpc(REMOTE, 'getTotalConsumeList');
  }

  getSingleRechargeList(): void {
    this.rpc(REMOTE, 'getSingleRechargeList');
  }

  getTotalLoginList(): void {
    this.rpc(REMOTE, 'getTotalLoginList');
  }

  receiveTotalRecharge(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveTotalRecharge', [templateId]);
  }

  receiveTotalConsume(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveTotalConsume', [templateId]);
  }

  receiveSingleRecharge(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveSingleRecharge', [templateId]);
  }

  receiveTotalLogin(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveTotalLogin', [templateId]);
  }

  checkTotalRecharge(): void {
    checkMilestone(totalRecharge);
  }

  checkTotalConsume(): void {
    checkMilestone(totalConsume);
  }

  checkSingleRecharge(): void {
    checkMilestone(singleRecharge);
  }

  checkTotalLogin(): void {
    checkMilestone(totalLogin);
  }

  private setMilestoneProgress(answer: Answers[46201]) {
    const { profile, commonActivityData } = GameData;
    for (const milestone of Object.values(milestones)) {
      // The message is a full picture: a field it lacks goes to 0 or false and doesn't keep its
      // old value. Progress and flag must both be set before checkMilestone reads them.
      profile.activityData[milestone.progress] = answer[milestone.progress] ?? 0;
      commonActivityData[milestone.flag] = answer[milestone.flag] ?? false;
      checkMilestone(milestone);
    }
    profile.activityData.update();
  }

  /** Without a list: the next run has tiers of its own, which nobody has seen yet. */
  protected setTiers(milestone: Milestone, list: TierRecord[] = []) {
    const { activityData: record } = GameData.profile;
    // Tiers are made anew for each list, so an object from an earlier list is no longer on the
    // record and gets no more changes.
    const tiers = list.map((one) => {
      const tier = new milestone.tier();
      tier.setData(one);
      return tier;
    });
    record[milestone.list] = tiers;
    // The map holds the same objects as the list, so a claim that setReceived finds by id shows in
    // both.
    record[milestone.map] = Object.fromEntries(tiers.map((tier) => [tier.templateId, tier]));
    // Comes before the update, so that listeners find `available` already set on the new tiers.
    // With an empty list the dot depends on the server's flag.
    checkMilestone(milestone);
    record.update();
  }

  private setReceived(milestone: Milestone, request: string, { templateId, awards }: TierRecord) {
    this.answered(request, templateId);
    const { activityData: record } = GameData.profile;
    const tier = record[milestone.map][templateId];
    // The list may not have been loaded yet. The awards are shown all the same, as they come with
    // the reply and not from the tier.
    if (tier) {
      tier.received = true;
      tier.update();
    }
    // Must follow the change to `received`, or the claimed tier would still count as waiting and
    // keep the dot lit.
    checkMilestone(milestone);
    record.update();
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  receiveTodayFirstRechargeAward(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveTodayFirstRechargeAward', [templateId]);
  }

  checkTodayFirstRechargeTip(): void {
    GameUtil.addCallLater(this, this.doCheckTodayFirstRechargeTip);
  }

  private doCheckTodayFirstRechargeTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(TODAY_FIRST_RECHARGE)) return;
    // One award that can be taken is enough, so the dot is 1 or 0.
    const isDue = profile.activityData.getTodayFirstRechargeList().some(({ available }) => available);
    featureData.getFeature(TODAY_FIRST_RECHARGE).setTipNum(+isDue);
    featureData.openFeatureList(TODAY_FIRST_RECHARGE);
  }

  private setTodayRechargeUpdate(today: Answers[46210]) {
    const { activityData: record } = GameData.profile;
    // A payment in the first moment of a day must not keep yesterday's claims.
    this.checkDailyActivity();
    record.setData(today);
    this.todayRechargeChanged();
  }

  private setTodayFirstRecharge(templateId: number) {
    this.answered('receiveTodayFirstRechargeAward', templateId);
    const { activityData: record } = GameData.profile;
    const award = record.todayFirstRechargeMap[templateId];
    // The request is already marked as answered at this point. If the feature is closed or the
    // award is unknown, the claim isn't stored and no window opens.
    if (!GameData.featureData.isFeatureOpen(TODAY_FIRST_RECHARGE) || !award) return;
    record.todayFirstRechargeReceives = [...record.todayFirstRechargeReceives, templateId];
    AwardResultView.alert({ awardList: award.getTemplate().awards });
    this.todayRechargeChanged();
  }

  private todayRechargeChanged() {
    const { activityData: record } = GameData.profile;
    // Takes no arguments and works on the record, so callers have to store the new payment or
    // claim first. The list is renewed before the update and the notification, which lead
    // listeners to read it.
    record.setTodayRechargeList();
    record.update();
    this.checkTodayFirstRechargeTip();
    this.notify('TODAY_RECHARGE_UPDATE');
  }

  onConTinuOusRechargeReceive(templateId: number): void {
    this.rpcOnce(REMOTE, 'onConTinuOusRechargeReceive', [templateId]);
  }

  checkContinuousRechargeTip(): void {
    GameUtil.addCallLater(this, this.doCheckContinuousRechargeTip);
  }

  private doCheckContinuousRechargeTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(CONTINUOUS_RECHARGE)) return;
    const { continuousStage, continuousDay, continuousAwards } = profile.activityData;
    // The days count only as far as the stage has awards. With 3 awards, day 5 and 2 taken, 3 are
    // reached and 2 < 3 lights the dot; after the third claim 3 < 3 is false and it goes out.
    const reached = Math.min(continuousDay, ContinuousRechargeTemplate.getTemplateByStage(continuousStage).length);
    featureData.getFeature(CONTINUOUS_RECHARGE).setTipNum(+(continuousAwards.length < reached));
  }

  /** A day was counted, or the next set of awards has begun. */
  private setContinuousRecharge(days: Answers[46213]) {
    const { activityData: record } = GameData.profile;
    // Only the stage is sure to be sent. Left out, the day becomes 0 and the claims become empty,
    // so a new stage doesn't inherit the claims of the last one.
    record.setData({ continuousDay: 0, continuousAwards: [], ...days });
    record.update();
    this.checkContinuousRechargeTip();
  }

  private setContinuousRechargeReceive(templateId: number) {
    this.answered('onConTinuOusRechargeReceive', templateId);
    const { activityData: record } = GameData.profile;
    const template = GameConfig.getContinuousRechargeTemplate(templateId);
    if (template) AwardResultView.alert({ awardList: template.getAwardList() });
    // The tip compares the length of this list with the days reached, so an id added twice would
    // hide an award that still waits.
    record.continuousAwards = [...record.continuousAwards, templateId];
    record.update();
    this.checkContinuousRechargeTip();
    GameData.featureData.openFeatureList();
    this.notify('CONTINUOUS_RECHARGE_RECEIVE');
  }
}

/** Marks the tiers that are reached, and sets the red dot: for one that waits, and once a day while any is left. */
function checkMilestone({ activityId, featureId, list, progress, flag, tipKey }: Milestone) {
  const { activityData: record } = GameData.profile;
  // Outside its run nothing is touched, neither the tiers nor the dot.
  if (!GameData.activityData.isActivityRunning(activityId)) return;
  const tiers = record[list];
  // Worked out again each time from the progress, as either side may have changed. With a progress
  // of 300, a tier that needs 100 is available and one that needs 500 is not.
  for (const tier of tiers) tier.available = record[progress] >= tier.need;
  const reminds = GameData.checkLocalTipTime(tipKey);
  // If the tier at 100 is taken and the one at 500 is still out of reach, the dot lights only when
  // the reminder is due. Before the tiers are loaded there is nothing to compare, so the flag from
  // 46201 decides.
  const hasTip = tiers.length
    ? tiers.some(({ received, available }) => !received && (available || reminds))
    : GameData.commonActivityData[flag];
  GameData.featureData.getFeature(featureId).setTipNum(+hasTip);
}
