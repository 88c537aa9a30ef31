import { AwardItem } from '@/conf/item/AwardItem';
import type { Answers } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { Milestone } from '@/model/meta/activity/Milestone';
import { MilestoneTier, type TierRecord } from '@/model/meta/activity/MilestoneTier';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';

declare module '@/core/mvc' {
  interface Answers {
    46201: {
      totalRechargeMoney?: number;
      totalConsume?: number;
      singleRechargeMoney?: number;
      totalLoginDay?: number;
      hasTotalRechargeAward?: boolean;
      hasTotalConsumeAward?: boolean;
      hasSingleRechargeAward?: boolean;
      hasTotalLoginAward?: boolean;
    };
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
  }
}

/** Awards for coming so far in paying, spending and logging in. */
export class MilestoneService extends DailyService {
  override onRegister() {
    const { recharge, consume, single, login, all } = GameData.milestoneData;
    super.onRegister();
    this.onRpc(46201, this.setProgress);
    this.onRpc(46202, (tiers) => this.setTiers(recharge, tiers));
    this.onRpc(46203, (tiers) => this.setTiers(consume, tiers));
    this.onRpc(46204, (tiers) => this.setTiers(single, tiers));
    this.onRpc(46205, (tiers) => this.setTiers(login, tiers));
    this.onRpc(46206, (tier) => this.setReceived(recharge, tier));
    this.onRpc(46207, (tier) => this.setReceived(consume, tier));
    this.onRpc(46208, (tier) => this.setReceived(single, tier));
    this.onRpc(46209, (tier) => this.setReceived(login, tier));
    // The next run has tiers of its own, which nobody has seen yet.
    for (const milestone of all) {
      this.onActivity(milestone.rules.activityId, { start: () => this.setTiers(milestone, []) });
    }
  }

  override onInitialize() {
    super.onInitialize();
    // Tiers from before a reconnect may lack a claim, or be those of another run.
    for (const milestone of GameData.milestoneData.all) if (milestone.tiers.length) this.getTiers(milestone);
  }

  getTiers({ rules }: Milestone): void {
    this.rpc(REMOTE, rules.requests.list);
  }

  receive({ rules }: Milestone, templateId: number): void {
    this.rpcOnce(REMOTE, rules.requests.receive, [templateId]);
  }

  /** The rest of a milestone is news again with each day. */
  protected override onDaily() {
    this.countTip();
  }

  protected countTip() {
    for (const milestone of GameData.milestoneData.all) this.check(milestone);
  }

  /** Marks the tiers that are reached, and sets the red dot: for one that waits, and once a day while any is left. */
  private check(milestone: Milestone) {
    const { tiers, progress, hasAward, rules } = milestone;
    if (!GameData.activityData.isActivityRunning(rules.activityId)) return;
    for (const tier of tiers) tier.available = progress >= tier.need;
    const reminds = GameData.checkLocalTipTime(rules.tipKey);
    const isDue = tiers.some(({ received, available }) => !received && (available || reminds));
    GameData.featureData.getFeature(rules.featureId).setTipNum(+(tiers.length ? isDue : hasAward));
  }

  private setProgress(told: Answers[46201]) {
    const { recharge, consume, single, login } = GameData.milestoneData;
    this.setOne(recharge, told.totalRechargeMoney, told.hasTotalRechargeAward);
    this.setOne(consume, told.totalConsume, told.hasTotalConsumeAward);
    this.setOne(single, told.singleRechargeMoney, told.hasSingleRechargeAward);
    this.setOne(login, told.totalLoginDay, told.hasTotalLoginAward);
  }

  private setOne(milestone: Milestone, progress = 0, hasAward = false) {
    Object.assign(milestone, { progress, hasAward });
    this.changed(milestone);
  }

  private setTiers(milestone: Milestone, records: TierRecord[] = []) {
    milestone.tiers = records.map((record) => {
      const tier = new MilestoneTier();
      tier.setData(record);
      return tier;
    });
    this.changed(milestone);
  }

  private setReceived(milestone: Milestone, { templateId, awards }: TierRecord) {
    this.answered(milestone.rules.requests.receive, templateId);
    const tier = milestone.tiers.find((one) => one.templateId === templateId);
    if (tier) {
      tier.received = true;
      tier.update();
    }
    this.changed(milestone);
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private changed(milestone: Milestone) {
    this.check(milestone);
    milestone.update();
  }
}
