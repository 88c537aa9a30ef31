/*
 * Sends claims for login gifts, draw rebates, packs and quiz gifts to the server, and applies the
 * answers to the player's activity record. A request method such as buyCircleGift only sends; the
 * handler registered for the reply marks the request as answered, changes the record, shows what
 * was won and has the tab's red dot counted again. The state lives in
 * GameData.profile.activityData, which the parent classes change too. The rebate entries are
 * derived from the draws and the claims, so a change to either has to go through setLotteryRebate.
 */
import type { ThreeLoginGiftTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { AwardResultView, type Goods } from '@/core/ui';
import type { DailyQuestion } from '@/model/meta/circle/DailyQuestion';
import { LotteryRebate } from '@/model/meta/circle/LotteryRebate';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { GameUtil } from '@/utils/GameUtil';
import { CommonLotteries } from './CommonLotteries';
import { REMOTE } from './CommonMilestones';

/**
 * These two are looked up in activityData to tell whether an activity runs and for how long. The
 * ids below them belong to the tabs that carry the red dots, so the two sets can't be swapped.
 */
const [THREE_LOGIN, REBATE] = [3028, 3029];
const [THREE_LOGIN_TAB, REBATE_TAB, GIFT_TAB] = [3100801, 3100802, 3100803];
export const QUESTION_TAB = 3100804;
const GIFTS = 152;
const QUESTIONS = 2156;

/**
 * Merges the payload types into the shared Answers interface under their reply codes. This exists
 * for the compiler alone, so nothing checks at run time that a reply has this shape.
 */
declare module '@/core/mvc' {
  interface Answers {
    46701: number; // the login gift that was taken
    46702: number; // the rebate that was taken
    46703: number; // the draws of this run
    46704: number; // the pack that was bought, by its shop item
    46705: { answer: string; selectIndex: number; result: boolean };
    46706: Fields<DailyQuestion>; // the next question
    46707: number; // the gift for right answers that was taken
  }
}

/** The circle's login gifts, its rebate on draws, its packs and the daily question. Its codes begin at 46701. */
export abstract class CommonCircleGifts extends CommonLotteries {
  /**
   * The handlers are passed unbound and use `this`, so onRpc has to call them on this object.
   * Without the super call the codes of the parent classes would have no handler.
   */
  override onRegister() {
    super.onRegister();
    this.onRpc(46701, this.setReceiveThreeLogin);
    this.onRpc(46702, this.setReceiveLotteryRebate);
    this.onRpc(46703, this.setLotteryRebateNum);
    this.onRpc(46704, this.setCircleGift);
    this.onRpc(46705, this.setAnswer);
    this.onRpc(46706, this.setQuestion);
    this.onRpc(46707, this.setReceiveDailyQuestionGift);
  }

  /**
   * Builds the rebate entries from the draws and claims already on the record, so the list doesn't
   * have to wait for a 46702 or 46703. No red dot is set here.
   */
  override onInitialize() {
    super.onInitialize();
    this.renewRebates();
  }

  receiveThreeLoginGift({ id, day }: ThreeLoginGiftTemplate): void {
    const activity = GameData.activityData.getActivity(THREE_LOGIN);
    // The claim is dropped while the activity isn't running or once the gift is taken. The next
    // line also holds back a gift whose day hasn't come: one for day 3 is sent only when
    // getPassDay gives 3 or more.
    if (!activity?.isRunning() || this.record.threeLoginGiftReceiveds.includes(id)) return;
    if (activity.getPassDay() >= day) this.rpcOnce(REMOTE, 'receiveThreeLoginGift', [id]);
  }

  checkThreeLoginTip(): void {
    GameUtil.addCallLater(this, this.doCheckThreeLoginTip);
  }

  protected resetThreeLogin() {
    this.record.threeLoginGiftReceiveds = [];
    this.record.event('THREE_LOGIN_GIFT_UPDATE');
    this.checkThreeLoginTip();
  }

  private doCheckThreeLoginTip() {
    // Without the activity today is 0, so gifts from day 1 on are not due. The dot shows a count:
    // with gifts for days 1, 2 and 3, today 2 and the first one taken, it is 1.
    const today = GameData.activityData.getActivity(THREE_LOGIN)?.getPassDay() ?? 0;
    const { threeLoginGiftReceiveds: taken } = this.record;
    const due = GameConfig.getSheetList('threeLoginGift', 'id').filter(
      ({ id, day }) => day <= today && !taken.includes(id),
    );
    GameData.featureData.getFeature(THREE_LOGIN_TAB).setTipNum(due.length);
  }

  private setReceiveThreeLogin(id: number) {
    this.answered('receiveThreeLoginGift', id);
    // The claim is recorded before the event and the check, since both lead to code that reads
    // this list. An id without a template still counts as taken; showAwards then opens nothing.
    this.record.threeLoginGiftReceiveds = [...this.record.threeLoginGiftReceiveds, id];
    this.showAwards(GameConfig.getThreeLoginGiftTemplate(id)?.awards);
    this.record.event('THREE_LOGIN_GIFT_UPDATE');
    this.checkThreeLoginTip();
  }

  receiveLotteryRebateAward({ templateId, available, received }: LotteryRebate): void {
    // `available` is as fresh as the last renewRebates, which clears it for a received entry.
    if (!GameData.activityData.isActivityRunning(REBATE) || received || !available) return;
    this.rpcOnce(REMOTE, 'receiveLotteryRebateAward', [templateId]);
  }

  checkLotteryRebateTip(): void {
    GameUtil.addCallLater(this, this.doCheckLotteryRebateTip);
  }

  resetLotteryRebate(): void {
    this.record.lotteryRebateNum = 0;
    this.record.lotteryRebateReceiveds = [];
    this.setLotteryRebate();
  }

  private doCheckLotteryRebateTip() {
    // While the activity isn't running, both the stored tip and the dot keep their last value.
    // Otherwise the tip is 1 or 0, however many rebates wait.
    if (!GameData.activityData.isActivityRunning(REBATE)) return;
    const tip = +this.record.lotteryRebateAwardList.some(({ available }) => available);
    this.record.lotteryRebateTip = tip;
    GameData.featureData.getFeature(REBATE_TAB).setTipNum(tip);
    this.notify('LOTTERY_REBATE_TIP_REFRESH');
  }

  private setLotteryRebateNum(num: number) {
    // The server sends the whole number of draws, so it replaces the old one and is not added to
    // it.
    this.record.lotteryRebateNum = num;
    this.setLotteryRebate();
  }

  private setReceiveLotteryRebate(templateId: number) {
    this.answered('receiveLotteryRebateAward', templateId);
    this.record.lotteryRebateReceiveds = [...this.record.lotteryRebateReceiveds, templateId];
    this.showAwards(GameConfig.getLotteryRebateTemplate(templateId)?.awardList);
    this.setLotteryRebate();
  }

  private setLotteryRebate() {
    // The order matters: the entries must be right before the record tells its listeners, and the
    // tip is read from those entries.
    this.renewRebates();
    this.record.update();
    this.checkLotteryRebateTip();
  }

  /** Brings the entries up to what was drawn and taken. */
  private renewRebates() {
    const { record } = this;
    // Entries that exist are kept and changed in place, so whoever holds one goes on seeing its
    // state. Only an id that is new in the sheet gets a new object, and one that has left the
    // sheet drops out.
    const known = new Map(record.lotteryRebateAwardList.map((rebate) => [rebate.templateId, rebate]));
    record.lotteryRebateAwardList = GameConfig.getSheetList('lotteryRebate', 'id').map(({ id, num }) => {
      const rebate = known.get(id) ?? new LotteryRebate(id);
      rebate.received = record.lotteryRebateReceiveds.includes(id);
      // Available means reached and not yet taken. With 15 draws, a rebate at 10 is available and
      // one at 20 is not; once the first is received it turns unavailable, which also clears it
      // from the tip.
      rebate.available = !rebate.received && record.lotteryRebateNum >= num;
      rebate.update();
      return rebate;
    });
  }

  /** One that is free or costs goods. */
  buyCircleGift({ id }: ShopItemTemplate): void {
    this.rpcOnce(REMOTE, 'buyCircleGift', [id]);
  }

  checkCircleGift(): void {
    GameUtil.addCallLater(this, this.doCheckCircleGiftTip);
  }

  private doCheckCircleGiftTip() {
    const gifts = GameData.shopData.getShop(MONEY_SHOP)?.getShowItemList(GIFTS) ?? [];
    // One free pack within its buying limit is enough for the dot, which is 1 or 0. Without the
    // shop the list is empty and the dot goes out.
    const isWaiting = gifts.some((gift) => gift.isFree() && gift.checkLimitBuy());
    GameData.featureData.getFeature(GIFT_TAB).setTipNum(+isWaiting);
  }

  private setCircleGift(templateId: number) {
    this.answered('buyCircleGift', templateId);
    // The main item comes first in the window, then the others. Either may be missing, and an
    // unknown template gives an empty list, for which no window opens.
    const { awardItem, otherAwards = [] } = GameConfig.getShopItemTemplate(templateId) ?? {};
    this.showAwards([...(awardItem ? [awardItem] : []), ...otherAwards]);
    this.checkCircleGift();
  }

  /** `index`: of the option, from 1. */
  answer(index: number): void {
    // Nothing is sent unless the current question is open. The reply is marked as answered by name
    // alone, without an id as the claims have.
    if (this.record.currentQuestion.isOpen()) this.rpcOnce(REMOTE, 'answer', [index], null);
  }

  /** The next one. */
  refreshQuestion(): void {
    this.rpcOnce(REMOTE, 'refreshQuestion');
  }

  receiveDailyQuestionGift(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveDailyQuestionGift', [templateId]);
  }

  checkDailyQuestionTip(): void {
    GameUtil.addCallLater(this, this.doCheckDailyQuestionTip);
  }

  /** Another run begins with nothing, too. */
  onStopDailyQuestion(): void {
    const { record } = this;
    record.dailyQuestionNum = 0;
    record.dailyQuestionReceives = [];
    record.currentQuestion.dropData();
    this.showQuestion();
  }

  private doCheckDailyQuestionTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(QUESTION_TAB)) return;
    const { dailyQuestionReceives: taken, dailyQuestionNum: right } = this.record;
    const isDue = GameConfig.getSheetList('dailyQuestionGift', 'id').some(
      ({ id, needQuestion }) => right >= needQuestion && !taken.includes(id),
    );
    // Adds 1 for a gift that is due to the value kept under QUESTIONS. With gifts at 3 and 5 right
    // answers, 4 right and the first taken, no gift is due; if that value is 2, the dot shows 2.
    featureData.getFeature(QUESTION_TAB).setTipNum(+isDue + profile.getCd(QUESTIONS).getValue());
  }

  private setQuestion(question: Fields<DailyQuestion>) {
    this.answered('refreshQuestion');
    // It may come without the fields of an answer.
    this.record.currentQuestion.dropData();
    this.record.currentQuestion.setData(question);
    this.showQuestion();
  }

  private setAnswer({ answer, selectIndex, result }: { answer: string; selectIndex: number; result: boolean }) {
    this.answered('answer');
    this.record.currentQuestion.setData({ rightAnswer: answer, selectIndex });
    // Only a right answer counts towards the gifts. It is counted before showQuestion, whose check
    // compares this number with what each gift needs.
    if (result) this.record.dailyQuestionNum++;
    this.showQuestion();
  }

  private setReceiveDailyQuestionGift(giftId: number) {
    this.answered('receiveDailyQuestionGift', giftId);
    this.record.dailyQuestionReceives = [...this.record.dailyQuestionReceives, giftId];
    this.showQuestion();
    this.showAwards(GameConfig.getDailyQuestionGiftTemplate(giftId)?.awardList);
  }

  private showQuestion() {
    this.record.currentQuestion.update();
    this.checkDailyQuestionTip();
  }

  private showAwards(awardList: readonly Goods[] = []) {
    // A missing list becomes empty through the default, and an empty one opens no window. The
    // window gets a copy, so the array of the config is not handed out.
    if (awardList.length) AwardResultView.alert({ awardList: [...awardList] });
  }

  private get record() {
    // Read anew at each use, so the methods here never hold on to a record that has been replaced.
    return GameData.profile.activityData;
  }
}
