/*
 * Runs the inn's delivery orders for as long as their activity lasts. Requests go out through the
 * public methods, and the answers put orders, score and received stage awards into innData, from
 * which the red dot is worked out anew. That happens in a deferred call, which changes of the
 * counter, the feature and the activity also ask for. A check each minute looks for an accepted
 * order that is overdue, leaves a prompt and asks for the list again.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { Service } from '@/core/mvc';
import { AlertContext, AlertView, AwardResultView, type Goods, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import type { Activity } from '@/model/meta/activity/Activity';
import { GameData } from '@/model/meta/GameData';
import type { TakeoutsRecord } from '@/model/meta/inn/InnData';
import { InnTakeoutCmd } from '@/modules/common/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { INN_RO } from './room';

export const OVERTIME = 2807;
export const OVERTIME_PROMPT = 1007;

/** The activity's first stage, and its last, in which only what was accepted before is still delivered. */
const NEW_ORDERS = 1;
export const LAST_DELIVERIES = 3;

declare module '@/core/mvc' {
  interface Answers {
    4351: TakeoutsRecord;
    4354: Goods[]; // what a quick delivery has brought besides
    4355: number; // the score
    4356: number[]; // the stage awards that the player has received
    4357: { pointId: number; awards: Goods[] }; // a customer is pleased
  }
  interface Notifications {
    INN_TAKEOUT_LIST_UPDATE: undefined;
    INN_TAKEOUT_RECEIVE_STAGE_SUCC: undefined;
    INN_TAKEOUT_SCORE_UPDATE: undefined;
  }
}

/** Orders that the inn delivers while their activity runs. */
export class InnTakeoutService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(4351, this.setInnTakeoutList);
    this.onRpc(4354, this.setReceiveInnTakeoutAward);
    this.onRpc(4355, this.setInnTakeoutScore);
    this.onRpc(4356, this.setReceiveStageAward);
    this.onRpc(4357, this.setDialogueAward);
    this.onNotify('INN_TAKEOUT_QUESTS_UPDATE', this.checkTakeoutTip);
    this.onActivity(ActivityId.INN_TAKEOUT, { start: this.onStart });
    this.onNotify('ACTIVITY_UPDATE', ({ data }) => this.activityStageUpdate(data));
  }

  override onInitialize() {
    super.onInitialize();
    DateUtil.onMinute(this, this.checkTakeoutPast);
    GameData.profile.getCd(CounterId.TAKEOUT_ORDERS).onUpdate(this, this.checkTakeoutTip);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkTakeoutTip);
    this.checkTakeoutTip();
  }

  checkTakeoutTip(): void {
    CallLater.add(this, this.doCheckTakeoutTip);
  }

  /** New orders come, and late ones go, whenever the list is asked for. */
  getInnTakeoutList(): void {
    this.rpcOnce(INN_RO, 'getTakeoutList');
  }

  acceptTakeout(templateId: number): void {
    this.rpcOnce(INN_RO, 'acceptTakeout', [templateId]);
  }

  giveUpTakeout(templateId: number): void {
    this.rpcOnce(INN_RO, 'giveUpTakeout', [templateId]);
  }

  receiveTakeoutStage(id: number): void {
    this.rpcOnce(INN_RO, 'receiveTakeoutStage', [id]);
  }

  private setInnTakeoutList(record: TakeoutsRecord) {
    // One kind of answer serves three requests, so each of them is marked as answered, whichever
    // was sent.
    for (const method of ['getTakeoutList', 'acceptTakeout', 'giveUpTakeout']) this.answered(method);
    GameData.innData.setTakeouts(record);
    this.checkTakeoutTip();
    this.notify('INN_TAKEOUT_LIST_UPDATE');
  }

  private setReceiveInnTakeoutAward(awards: Goods[]) {
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private setInnTakeoutScore(score: number) {
    GameData.innData.takeoutScore = score;
    this.checkTakeoutTip();
    this.notify('INN_TAKEOUT_SCORE_UPDATE');
  }

  private setReceiveStageAward(ids: number[]) {
    this.answered('receiveTakeoutStage');
    // The ids are added to those already there: [1] followed by an answer [2, 3] gives [1, 2, 3].
    GameData.innData.innTakeoutStageReceived.push(...ids);
    const awards = ids.flatMap((id) => GameConfig.getInnTakeoutStageAwardTemplate(id)?.awardList ?? []);
    AwardResultView.alert({ awardList: awards });
    this.notify('INN_TAKEOUT_RECEIVE_STAGE_SUCC');
    this.checkTakeoutTip();
  }

  private setDialogueAward({ pointId, awards }: { pointId: number; awards: Goods[] }) {
    const items = AwardItem.generate(awards).map((award) => TextUtil.getItemShowText(award));
    // A point without a template, or without a name, leaves the name empty, and the message still
    // appears.
    const { name = '' } = GameConfig.getPvePointTemplate(pointId) ?? {};
    TipsView.showAlert(`${name}多給了${items.join('、')}`);
  }

  /**
   * Both the feature and the activity must be there. doCheckTakeoutTip relies on this before it
   * takes the activity as not null.
   */
  private get isOpenForOrders(): boolean {
    const { featureData, activityData } = GameData;
    return (
      featureData.isFeatureOpen(InnFeature.TAKEOUT) && !!activityData.getActivity(ActivityId.INN_TAKEOUT)?.isRunning()
    );
  }

  private onStart() {
    if (this.isOpenForOrders) this.getInnTakeoutList();
  }

  private activityStageUpdate({ id }: Activity) {
    if (id === ActivityId.INN_TAKEOUT) this.checkTakeoutTip();
  }

  private checkTakeoutPast() {
    if (!this.isOpenForOrders) return;
    // Orders accepted before this moment are late. With a limit of twenty minutes, at 12:30 it is
    // 12:10: an order from 12:09 is overdue, one from exactly 12:10 is still in time.
    const latest = DateUtil.now() - ConstantTemplate.getNumberValue(OVERTIME);
    for (const order of GameData.innData.innTakeoutList) {
      // isUnderWay has to be asked first, since the quest is then read as not null.
      if (!order.isUnderWay || order.getQuests()!.acceptTime >= latest) continue;
      GameData.promptData.addPrompt(OVERTIME_PROMPT, () => this.takeoutAlert());
      // The order isn't removed here; the list that comes back replaces the one in innData.
      this.getInnTakeoutList();
    }
  }

  private takeoutAlert() {
    // The prompt goes as soon as it is opened, whatever the player then answers.
    GameData.promptData.removePrompt(OVERTIME_PROMPT);
    const news = new AlertContext('外送訂單逾時未送達，已自動放棄。', () => InnTakeoutCmd.start(), null, 'center');
    AlertView.confirm(Object.assign(news, { title: '外送訂單', yesLabel: '前往客棧' }));
  }

  private doCheckTakeoutTip() {
    const { innData, activityData, featureData, profile } = GameData;
    const feature = featureData.getFeature(InnFeature.TAKEOUT);
    if (!this.isOpenForOrders) {
      // Set to 0 and not just left, or the old number would stay after the activity has ended.
      feature.setTipNum(0);
      return;
    }
    const { stage } = activityData.getActivity(ActivityId.INN_TAKEOUT)!;
    // In the last stage the list no longer counts, only the order under way, so this is 0 or 1.
    const orders =
      stage === LAST_DELIVERIES ? Number(!!innData.getAcceptedQuestsInnTakeout()) : innData.innTakeoutList.length;
    // Awards that the score has reached and that haven't been received: with 30 points, thresholds
    // of 20 and 40 and nothing received, one is due.
    const due = GameConfig.getSheetList('innTakeoutStageAward', 'score').filter(
      ({ id, score }) => !innData.innTakeoutStageReceived.includes(id) && innData.takeoutScore >= score,
    );
    // The counter adds to the number only in the first stage. With three orders, no award due and
    // a counter of 7, the dot shows 10; in the second stage it shows 3.
    const further = stage === NEW_ORDERS ? profile.getCd(CounterId.TAKEOUT_ORDERS).getValue() : 0;
    feature.setTipNum(orders + due.length + further);
  }
}
