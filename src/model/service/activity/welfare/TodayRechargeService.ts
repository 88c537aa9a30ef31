import type { Answers } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DailyService, REMOTE } from '../DailyService';
import { SnapshotService } from './SnapshotService';

const FEATURE = 30001;

declare module '@/core/mvc' {
  interface Answers {
    46210: { todayRecharge: number; todayRechargeRefreshTime: number };
    46211: number; // the award that was taken
  }
  interface Notifications {
    TODAY_RECHARGE_UPDATE: undefined;
  }
}

/** Awards for what was paid today. */
export class TodayRechargeService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46210, this.setTodayRechargeUpdate);
    this.onRpc(46211, this.setTodayFirstRecharge);
  }

  receiveTodayFirstRechargeAward(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveTodayFirstRechargeAward', [templateId]);
  }

  /** The entry is gone when all was taken, and back with the next day. */
  protected override onDaily() {
    this.getService(SnapshotService).checkDailyActivity();
    GameData.profile.activityData.setTodayRechargeList();
    GameData.featureData.openFeatureList(FEATURE);
    this.checkTip();
  }

  protected countTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(FEATURE)) return;
    const isDue = profile.activityData.getTodayFirstRechargeList().some(({ available }) => available);
    featureData.getFeature(FEATURE).setTipNum(+isDue);
    featureData.openFeatureList(FEATURE);
  }

  private setTodayRechargeUpdate(today: Answers[46210]) {
    // A payment in the first moment of a day must not keep yesterday's claims.
    this.getService(SnapshotService).checkDailyActivity();
    GameData.profile.activityData.setData(today);
    this.changed();
  }

  private setTodayFirstRecharge(templateId: number) {
    this.answered('receiveTodayFirstRechargeAward', templateId);
    const { activityData: record } = GameData.profile;
    const award = record.todayFirstRechargeMap[templateId];
    if (!GameData.featureData.isFeatureOpen(FEATURE) || !award) return;
    record.todayFirstRechargeReceives = [...record.todayFirstRechargeReceives, templateId];
    AwardResultView.alert({ awardList: award.getTemplate().awards });
    this.changed();
  }

  private changed() {
    const { activityData: record } = GameData.profile;
    record.setTodayRechargeList();
    record.update();
    this.checkTip();
    this.notify('TODAY_RECHARGE_UPDATE');
  }
}
