/*
 * Keeps the sum paid after a merge, the stages already taken and the time of the last daily award,
 * all in the shared activity record. Requests go out through rpcOnce, and the record changes when
 * the answers arrive. Each answer's handler ends its change with rechargeChanged, which updates
 * the record before it asks for a new count of the red dot.
 */
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { getMergeStage, isMergeDayAwardDue, RECHARGE } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';
import { pickGroup, REMOTE, showTip } from './events';
import { MergeSwop } from './MergeSwop';

const FEATURE = 502401;

declare module '@/core/mvc' {
  interface Answers {
    44410: number; // NT$ paid in this run
    44411: number; // the stage whose awards were taken
    44412: number; // when the award of the day was taken
  }
}

/** What is paid after a merge adds up to awards, and each day brings one for nothing. */
export abstract class MergeRecharge extends MergeSwop {
  override onRegister() {
    super.onRegister();
    this.onRpc(44410, this.setMergeRechargeUpdate);
    this.onRpc(44411, this.setMergeRechargeReceiveSucc);
    this.onRpc(44412, this.setMergeDayAward);
  }

  mergeRechargeReceive(templateId: number): void {
    this.rpcOnce(REMOTE, 'mergeRechargeReceive', [templateId]);
  }

  mergeRechargeDayAwardReceive(): void {
    this.rpcOnce(REMOTE, 'mergeRechargeDayAwardReceive');
  }

  /** Finds the stages for this server. None of them is taken then. */
  checkMergeRechargeGroup(): void {
    pickGroup('mergeRechargeGroup', RECHARGE);
    // The sum and the time of the daily award stay as they are, and neither an update nor a new
    // count of the dot is set off here.
    GameData.profile.activityData.mergeRechareReceived = [];
  }

  checkMergeRechargeTipNum(): void {
    // The count is put off, so it reads the record as it stands when the call runs, not when it
    // was asked for.
    GameUtil.addCallLater(this, this.doCheckMergeRechargeTipNum);
  }

  /**
   * Unlike checkMergeRechargeGroup, this also clears the sum and the time of the daily award, but
   * leaves the chosen offers alone.
   */
  protected resetMergeRecharge() {
    const { activityData: record } = GameData.profile;
    Object.assign(record, { mergeRechare: 0, mergeRechareReceived: [], mergeRechareDayAwardTime: 0 });
    this.rechargeChanged();
  }

  private doCheckMergeRechargeTipNum() {
    const stages = GameData.profile.activityData.getMergeRechargeTemplates();
    showTip(FEATURE, () => isMergeDayAwardDue() || stages.some((stage) => getMergeStage(stage).canReceive));
  }

  private rechargeChanged() {
    GameData.profile.activityData.update();
    this.checkMergeRechargeTipNum();
  }

  private setMergeRechargeUpdate(money: number) {
    // The answer carries the whole sum, not the latest payment, so it replaces the old value.
    GameData.profile.activityData.mergeRechare = money;
    this.rechargeChanged();
  }

  private setMergeRechargeReceiveSucc(templateId: number) {
    this.answered('mergeRechargeReceive', templateId);
    const { activityData: record } = GameData.profile;
    record.mergeRechareReceived = [...record.mergeRechareReceived, templateId];
    this.rechargeChanged();
    AwardResultView.alert({ awardList: GameConfig.getMergeRechargeTemplate(templateId)?.awardItems ?? [] });
  }

  private setMergeDayAward(time: number) {
    this.answered('mergeRechargeDayAwardReceive');
    const { activityData: record } = GameData.profile;
    record.mergeRechareDayAwardTime = time;
    this.rechargeChanged();
    // The daily award is read from the first stage in the list. With an empty list or no such
    // award the time is still kept, but no popup comes.
    const award = record.getMergeRechargeTemplates()[0]?.dayAward;
    if (award) AwardResultView.alert({ awardList: [award] });
  }
}
