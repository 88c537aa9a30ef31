/*
 * Keeps the client's account of the payments after a merge: the sum, the stages taken and the time
 * of the last daily award. Requests leave through rpcOnce, and the answers write the record, have
 * the red dot checked again and show what was won. The start of the event picks the offers and
 * clears the taken stages, while its end clears the sum and the daily time too.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { getMergeStage, isMergeDayAwardDue, RECHARGE } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { MergeOfferService } from './MergeOfferService';
import { REMOTE, showTip } from './mergeActivity';

declare module '@/core/mvc' {
  interface Answers {
    44410: number; // NT$ paid in this run
    44411: number; // the stage whose awards were taken
    44412: number; // when the award of the day was taken
  }
}

/** What is paid after a merge adds up to awards, and each day brings one for nothing. */
export class MergeRechargeService extends MergeOfferService {
  private readonly record = GameData.profile.activityData.mergeRecharge;
  protected readonly group = 'mergeRechargeGroup';
  protected readonly countsFrom = RECHARGE;

  override onRegister() {
    super.onRegister();
    this.onRpc(44410, this.setMergeRechargeUpdate);
    this.onRpc(44411, this.setMergeRechargeReceiveSucc);
    this.onRpc(44412, this.setMergeDayAward);
    this.onActivity(RECHARGE, { start: this.begin, stop: this.reset });
    this.onFeatureOpen(FeatureId.MERGE_RECHARGE, this.begin);
  }

  mergeRechargeReceive(templateId: number): void {
    this.rpcOnce(REMOTE, 'mergeRechargeReceive', [templateId]);
  }

  mergeRechargeDayAwardReceive(): void {
    this.rpcOnce(REMOTE, 'mergeRechargeDayAwardReceive');
  }

  protected forgetTaken() {
    // The sum is left alone, because begin also runs when the feature opens to the player, and
    // what was paid by then must still count.
    this.record.mergeRechareReceived = [];
  }

  protected countTip() {
    const stages = this.record.getMergeRechargeTemplates();
    // Both reasons give one boolean, so a stage and a daily award due together still show 1, not
    // 2.
    showTip(
      FeatureId.MERGE_RECHARGE,
      () => isMergeDayAwardDue() || stages.some((stage) => getMergeStage(stage).canReceive),
    );
  }

  private reset() {
    this.record.setData({ mergeRechare: 0, mergeRechareReceived: [], mergeRechareDayAwardTime: 0 });
    this.changed();
  }

  private changed() {
    this.record.update();
    this.checkTip();
  }

  private setMergeRechargeUpdate(money: number) {
    this.record.mergeRechare = money;
    this.changed();
  }

  private setMergeRechargeReceiveSucc(templateId: number) {
    this.answered('mergeRechargeReceive', templateId);
    // The id is recorded even if the sheet has no row for it; the popup then gets an empty list.
    this.record.mergeRechareReceived = [...this.record.mergeRechareReceived, templateId];
    this.changed();
    AwardResultView.alert({ awardList: GameConfig.getMergeRechargeTemplate(templateId)?.awardItems ?? [] });
  }

  private setMergeDayAward(time: number) {
    this.answered('mergeRechargeDayAwardReceive');
    // Stored before changed, so that the update and the check of the dot already find the new
    // time.
    this.record.mergeRechareDayAwardTime = time;
    this.changed();
    const award = this.record.getMergeRechargeTemplates()[0]?.dayAward;
    if (award) AwardResultView.alert({ awardList: [award] });
  }
}
