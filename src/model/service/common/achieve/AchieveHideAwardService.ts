/*
 * Claims the awards of hidden achievements and writes the answers into GameData. The public
 * methods check first whether a claim makes sense and then call through rpcOnce; the private
 * handlers, bound to their numbers in onRegister, mark that call as answered, show the awards and
 * store the ids as taken. The red dot is counted apart from this, in a step handed to CallLater,
 * out of the stored tip flag and the sheet of hidden awards. Handlers therefore change GameData
 * first and ask for the dot afterwards.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Service } from '@/core/mvc';
import { AwardResultView, TipsView } from '@/core/ui';
import { AchieveHideRank } from '@/model/meta/achieve/AchieveHideRank';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { CallLater } from '@/utils/CallLater';

declare module '@/core/mvc' {
  interface Answers {
    3690: number; // the hidden award that was taken
    3691: number; // the total award that was taken
    3692: Partial<AchieveHideRank>[];
    3693: boolean; // whether a total award waits
    3696: number[]; // the hidden awards that were taken
  }
}

/** What hidden achievements bring: to the player for his own, and to all for those of the server. */
export class AchieveHideAwardService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(3690, this.setReceiveHideAward);
    this.onRpc(3691, this.setReceiveHideTotalAward);
    this.onRpc(3692, this.setHideAchieveRankList);
    this.onRpc(3693, this.setHideTotalAwardTip);
    this.onRpc(3696, this.setReceiveAllHideAward);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkHideAchieveTip);
    this.checkHideAchieveTip();
  }

  /** Its answer opens the screen of their awards. */
  getHideAchieveRankList(): void {
    this.rpcOnce('achieveRO', 'getHideAchieveRankList');
  }

  receiveHideAward(templateId: number): void {
    const template = GameConfig.getAchieveHideAwardTemplate(templateId);
    // A closed feature, an unknown id and an award that is not due all end here without a word to
    // the player.
    if (!this.isHideAwardOpen() || !template || !GameData.achieveData.isHideAwardDue(template)) return;
    this.rpcOnce('achieveRO', 'receiveHideAchieveAward', [templateId]);
  }

  receiveAllHideAward(): void {
    // While the feature is closed nothing is said; the alert below is for an open feature with
    // nothing to take.
    if (!this.isHideAwardOpen()) return;
    if (this.hasHideAward()) this.rpcOnce('achieveRO', 'receiveAllHideAchieveAward');
    else TipsView.showAlert('當前沒有可領取的獎勵');
  }

  receiveHideTotalAward(templateId: number): void {
    const { achieveHideTotalAwardReceiveds } = GameData.profile.commonData;
    // This looks only at what was already taken. Whether the total has been reached is not checked
    // before the call goes out.
    if (!this.isHideAwardOpen() || achieveHideTotalAwardReceiveds.includes(templateId)) return;
    this.rpcOnce('achieveRO', 'receiveHideTotalAchieveAward', [templateId]);
  }

  checkHideAchieveTip(): void {
    CallLater.add(this, this.doCheckHideAchieveTip);
  }

  doCheckHideAchieveTip(): void {
    // While the feature is closed the dot keeps its number; the FEATURE_UPDATE listener asks for a
    // new count later.
    if (!this.isHideAwardOpen()) return;
    const isDue = GameData.achieveData.hideAchieveTotalAwardTip || this.hasHideAward();
    // The plus turns the boolean into 1 or 0, so three waiting awards still give 1.
    GameData.featureData.getFeature(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS).setTipNum(+isDue);
  }

  private isHideAwardOpen(): boolean {
    return GameData.featureData.isFeatureOpen(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS);
  }

  private hasHideAward(): boolean {
    return GameConfig.getSheetList('achieveHideAward', 'id').some((template) =>
      GameData.achieveData.isHideAwardDue(template),
    );
  }

  private setReceiveHideAward(id: number) {
    // One id is treated as a list of one, so both answers share the same bookkeeping.
    this.setReceiveAllHideAward([id]);
  }

  private setReceiveAllHideAward(ids: number[] = []) {
    // A single claim and a claim of all both end here, so both calls are marked as answered.
    this.answered('receiveHideAchieveAward');
    this.answered('receiveAllHideAchieveAward');
    const { commonData } = GameData.profile;
    // An id without a template adds no awards here, yet it is still stored as taken below.
    const templates = ids.flatMap((id) => GameConfig.getAchieveHideAwardTemplate(id) ?? []);
    this.showAwards(templates.flatMap(({ awards }) => awards));
    // The set keeps each id once: [1, 2] held and [2, 3] answered give [1, 2, 3].
    commonData.achieveHideAwardReceiveds = [...new Set([...commonData.achieveHideAwardReceiveds, ...ids])];
    commonData.update();
    this.checkHideAchieveTip();
  }

  private setReceiveHideTotalAward(id: number) {
    this.answered('receiveHideTotalAchieveAward', id);
    const { commonData } = GameData.profile;
    this.showAwards(GameConfig.getAchieveHideTotalAwardTemplate(id)?.awards ?? []);
    commonData.achieveHideTotalAwardReceiveds = [...new Set([...commonData.achieveHideTotalAwardReceiveds, id])];
    // The dot is not asked for here, because its count reads hideAchieveTotalAwardTip and not this
    // list.
    commonData.update();
  }

  private showAwards(awards: AwardItem[]) {
    // Without awards no window opens.
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private setHideTotalAwardTip(isDue: boolean) {
    GameData.achieveData.hideAchieveTotalAwardTip = isDue;
    GameData.achieveData.update();
    // The flag must be stored before this, since the count reads it.
    this.checkHideAchieveTip();
  }

  private setHideAchieveRankList(records: Partial<AchieveHideRank>[] = []) {
    const isAwaited = this.answered('getHideAchieveRankList');
    GameData.achieveData.rankList = records.map((record) => {
      const rank = new AchieveHideRank();
      rank.setData(record);
      return rank;
    });
    GameData.achieveData.update();
    // The list is already in place when the screen opens. A list that no call was waiting for is
    // stored and opens nothing.
    if (isAwaited) this.getService(FeatureService).openFeature(FeatureId.HIDDEN_ACHIEVEMENT_AWARDS);
  }
}
