/*
 * Keeps the client's account of the login awards after a merge: which days' own awards and which
 * further awards are taken. A request goes out through mergeLoginReceive, and the record changes
 * when answer 44413 comes back. Changes from answers and from the end of the event run through
 * changed, which updates the record and then has the red dot checked.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { AwardResultView } from '@/core/ui';
import { getMergeLoginState, LOGIN, RECHARGE } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { MergeOfferService } from './MergeOfferService';
import { REMOTE, showTip } from './mergeActivity';

declare module '@/core/mvc' {
  interface Answers {
    44413: number; // the day whose awards were taken
    44414: null; // the further awards of all days were bought
  }
}

/** An award for each day after a merge, and further ones for whoever has bought them. */
export class MergeLoginService extends MergeOfferService {
  private readonly record = GameData.profile.activityData.mergeLogin;
  protected readonly group = 'mergeLoginGroup';
  protected readonly countsFrom = RECHARGE;

  override onRegister() {
    super.onRegister();
    this.onRpc(44413, this.mergeLoginReceiveSucc);
    this.onRpc(44414, this.changed);
    this.onActivity(LOGIN, { start: this.begin, stop: this.reset });
    this.onFeatureOpen(FeatureId.MERGE_LOGIN, this.begin);
  }

  mergeLoginReceive(templateId: number): void {
    this.rpcOnce(REMOTE, 'mergeLoginReceive', [templateId]);
  }

  /**
   * The base class calls this in begin, after the offers are picked, and reset calls it when the
   * event stops.
   */
  protected forgetTaken() {
    this.record.setData({ mergeLoginReceivedBase: [], mergeLoginReceived: [] });
  }

  protected countTip() {
    const days = this.record.getMergeLoginTemplates();
    showTip(FeatureId.MERGE_LOGIN, () => days.some((day) => getMergeLoginState(day).due));
  }

  private reset() {
    this.forgetTaken();
    this.changed();
  }

  private changed() {
    this.record.update();
    this.checkTip();
  }

  /** One answer may bring both parts of a day. */
  private mergeLoginReceiveSucc(templateId: number) {
    this.answered('mergeLoginReceive', templateId);
    const day = GameConfig.getMergeLoginTemplate(templateId);
    if (!day) return;
    // Read before the record is written: afterwards both parts would count as taken, and the popup
    // would have nothing to show.
    const { baseTaken, moreTaken, bought } = getMergeLoginState(day);
    // If the own award was taken earlier and the further ones bought since, a second answer for
    // that day adds and shows the further ones alone.
    const takesMore = bought && !moreTaken;
    if (!baseTaken) this.record.mergeLoginReceivedBase = [...this.record.mergeLoginReceivedBase, templateId];
    if (takesMore) this.record.mergeLoginReceived = [...this.record.mergeLoginReceived, templateId];
    this.changed();
    const own = !baseTaken && day.baseAward ? [day.baseAward] : [];
    AwardResultView.alert({ awardList: [...own, ...(takesMore ? day.awardList : [])] });
  }
}
