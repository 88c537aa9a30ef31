import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { getMergeLoginState, RECHARGE } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/utils/GameUtil';
import { pickGroup, REMOTE, showTip } from './events';
import { MergeRecharge } from './MergeRecharge';

const FEATURE = 502405;

declare module '@/core/mvc' {
  interface Answers {
    44413: number; // the day whose awards were taken
    44414: null; // the further awards of all days were bought
  }
}

/** An award for each day after a merge, and further ones for whoever has bought them. */
export abstract class MergeLogin extends MergeRecharge {
  override onRegister() {
    super.onRegister();
    this.onRpc(44413, this.mergeLoginReceiveSucc);
    this.onRpc(44414, this.loginChanged);
  }

  mergeLoginReceive(templateId: number): void {
    this.rpcOnce(REMOTE, 'mergeLoginReceive', [templateId]);
  }

  /** The days for this server go by the start of the payments' event. */
  checkMergeLoginGroup(): void {
    pickGroup('mergeLoginGroup', RECHARGE);
    Object.assign(GameData.profile.activityData, { mergeLoginReceivedBase: [], mergeLoginReceived: [] });
  }

  checkMergeLogin(): void {
    GameUtil.addCallLater(this, this.doCheckMergeLogin);
  }

  protected resetMergeLogin() {
    Object.assign(GameData.profile.activityData, { mergeLoginReceivedBase: [], mergeLoginReceived: [] });
    this.loginChanged();
  }

  private doCheckMergeLogin() {
    const days = GameData.profile.activityData.getMergeLoginTemplates();
    showTip(FEATURE, () => days.some((day) => getMergeLoginState(day).due));
  }

  private loginChanged() {
    GameData.profile.activityData.update();
    this.checkMergeLogin();
  }

  /** One answer may bring both parts of a day. */
  private mergeLoginReceiveSucc(templateId: number) {
    this.answered('mergeLoginReceive', templateId);
    const day = GameConfig.getMergeLoginTemplate(templateId);
    if (!day) return;
    const { activityData: record } = GameData.profile;
    const { baseTaken, moreTaken, bought } = getMergeLoginState(day);
    const takesMore = bought && !moreTaken;
    if (!baseTaken) record.mergeLoginReceivedBase = [...record.mergeLoginReceivedBase, templateId];
    if (takesMore) record.mergeLoginReceived = [...record.mergeLoginReceived, templateId];
    this.loginChanged();
    const own = !baseTaken && day.baseAward ? [day.baseAward] : [];
    AwardResultView.alert({ awardList: [...own, ...(takesMore ? day.awardList : [])] });
  }
}
