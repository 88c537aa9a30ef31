import { ActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PROPS } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { CounterId } from '@/conf/profile/CounterId';
import { type Answers, Facade, type Notice, Service } from '@/core/mvc';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import { askUnless, silencedThisLogin } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import {
  COMMON_POOL,
  DAILY_DRAWS,
  groundOf,
  LIMIT_POOL,
  MEET_POOL,
  NEW_POOL,
  type PoolRecord,
  RELATION_POOL,
  type WarriorLottery,
  WEEK_SPAN,
} from '@/model/meta/summon/WarriorLottery';
import { WarriorLotteryResultContext as Result, TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import type { Updater } from '@/model/meta/Updater';
import { payInTurn } from '@/model/service/common/pay/payInTurn';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { WarriorService } from '@/model/service/common/warrior/WarriorService';
import { WarriorLotteryAwardResultCmd, WarriorLotteryResultCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

export const REMOTE = 'warriorLotteryRO';
/** Leads a new player to his first draw. */
export const FIRST_DRAW_GUIDE = 13701;
const DRAWS = ['lottery', 'meetLottery', 'limitLottery'];
/** The pool's numbers change when the result has covered them. */
const UPDATE_HOLD_MS = 600;
/** With so many orange heroes the player is told that he can take levels back. */
export const RESET_RANGE = 4302;
const ORANGE = 5;
const RELATION_JADE = 10100021;

type Drawn = PoolRecord & { awardItems?: Goods[] };

declare module '@/core/mvc' {
  interface Answers {
    2201: Drawn & { fakeCardAwards: Goods[] };
    2203: number; // the award of the week that was taken
    2205: null; // the week's bar begins anew
    2230: number; // the form that is wished for in the meet pool
    2231: Drawn;
    2260: number; // the form that is wished for in the limited pool
    2261: Drawn;
  }
  interface Notifications {
    WARRIOR_LOTTERY_COUNT_AWARD_RECEIVE: undefined;
    WARRIOR_LOTTERY_LIMIT_RESULT: Goods[];
    WARRIOR_LOTTERY_MEET_RESULT: Goods[];
    WARRIOR_LOTTERY_WEEK_COUNT_FRESH: undefined;
  }
}

/** A closed feature shows no dot, whatever its count. */
const setTip = (featureId: number, count: number) => GameData.featureData.getFeature(featureId).setTipNum(count);

export const poolOf = (type: number): WarriorLottery => GameData.lotteryData.lotteryDic[type];

export const isLimitOpen = (): boolean =>
  GameData.featureData.isFeatureOpen(FeatureId.LIMIT_LOTTERY) &&
  GameData.activityData.isActivityRunning(ActivityId.LIMIT_LOTTERY);

/** Drawing from the pools: what it costs, what it brings, the wishes, the awards of the week, and the red dots of the pools. */
export class WarriorLotteryService extends Service {
  /** Cards whose show has ended while the line was down. */
  private readonly cardsToUse: number[] = [];

  override onRegister() {
    super.onRegister();
    this.onRpc(2201, this.setLotteryResult);
    this.onRpc(2203, this.setWeekCountAward);
    this.onRpc(2205, this.resetWeekCount);
    this.onRpc(2230, this.setMeetWarriorId);
    this.onRpc(2231, this.updateMeetLottery);
    this.onRpc(2260, this.setLimitWarriorId);
    this.onRpc(2261, this.updateLimitLottery);
    this.onNotify('REQUEST_REFUSED', this.onRefused);
    this.onNotify('WARRIOR_RECRUIT', this.checkResetLesson);
    this.onNotify('WARRIOR_LOTTERY_RESULT_LOST', this.showPlainly);
    this.onNotify('LOTTERY_CARRY_TIP_REFRESH', this.checkCarriers);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.profile.simpleData.setLotteryWeekCountAwardList();
    for (const pool of Object.values(GameData.lotteryData.lotteryDic)) pool.update();
    const cards = this.cardsToUse.splice(0);
    if (GameData.reconnect) for (const id of cards) this.useDrawnCard(id);
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkTips);
    DateUtil.onDaily(this, this.checkTips);
    this.checkTips();
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.lotteryData.isDrawing = false;
  }

  /** Draws from the new player's, the common or the relation pool. */
  lottery(type: number, count: number): void {
    this.pay(poolOf(type), count, () => this.lotterySure(type, count));
  }

  meetLottery(count: number): void {
    this.pay(poolOf(MEET_POOL), count, () => this.meetLotterySure(count));
  }

  limitLottery(count: number): void {
    if (isLimitOpen()) this.pay(poolOf(LIMIT_POOL), count, () => this.limitLotterySure(count));
  }

  /** Wishing for the same form again takes the wish back. */
  meetWarriorId(formId: number): void {
    this.rpcLast(REMOTE, 'meetWarriorId', [formId], formId, true);
  }

  limitWarriorId(formId: number): void {
    this.rpcLast(REMOTE, 'limitWarriorId', [formId]);
  }

  receiveWeekCountAward(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveWeekCountAward', [templateId]);
  }

  /** Deals the cards of a draw. Pools with a show of their own call it when that has played. */
  showResult(pool: WarriorLottery, drawn: readonly Goods[]): void {
    const { templateId: type } = pool;
    const kind = drawn.length > 1 ? Result.TEN_DRAW : Result.SINGLE;
    const again = () => this.drawAgain(type, drawn.length > 1 ? TEN : 1);
    const context = new Result(AwardItem.generate(drawn), Result.TYPE_POOL, kind, again, groundOf(type));
    context.lottery = pool;
    WarriorLotteryResultCmd.start(context);
  }

  /** A hero joins, or becomes fragments. The card of a form that isn't unlocked stays in the bag. */
  useDrawnCard(templateId: number): void {
    if (!GameData.inited || !Service.isConnected()) {
      this.cardsToUse.push(templateId);
      return;
    }
    const card = GameConfig.getItemTemplate(templateId);
    const warriors = this.getService(WarriorService);
    if (card?.isWarriorCard()) warriors.useWarriorCard(templateId, false, 1, true);
    else if (card?.isWarriorFormCard() && GameData.warriorData.formMap[card.target]?.actived) {
      warriors.useWarriorFormCard(templateId, 1);
    }
  }

  private drawAgain(type: number, count: number) {
    if (type === MEET_POOL) this.meetLottery(count);
    else if (type === LIMIT_POOL) this.limitLottery(count);
    else this.lottery(type, count);
  }

  /** Runs `sure` when the draws are allowed and can be paid; with jade, when the player has agreed. */
  private pay(pool: WarriorLottery, count: number, sure: () => void) {
    payInTurn(pool, () => this.payNow(pool, count, sure));
  }

  private payNow(pool: WarriorLottery, count: number, sure: () => void) {
    const { lotteryData } = GameData;
    if (lotteryData.isDrawing || !checkDrawsLeft(pool, count)) return;
    const cost = pool.getCost(count);
    const isJade = !!cost && cost.id !== pool.getItemCost(count).id;
    if (cost && !(isJade ? GameUtil.checkMoney(cost.num, true) : GameUtil.checkItemConsume(cost, true, true))) return;
    const text = '本次需要花費<#o>{0}<#n>，是否繼續？';
    const question = payQuestion({ price: () => pool.getCost(count), text, pay: sure }, { title: '購買' });
    if (isJade) askUnless(silencedThisLogin(lotteryData, 'lotteryCheck'), question);
    else sure();
  }

  private lotterySure(type: number, count: number) {
    this.getService(QuestsPathService).stopPath();
    this.send('lottery', [type, count]);
  }

  private meetLotterySure(count: number) {
    this.send('meetLottery', [count]);
  }

  private limitLotterySure(count: number) {
    this.send('limitLottery', [count]);
  }

  private send(method: string, args: number[]) {
    // First, since a call without a connection is refused at once.
    GameData.lotteryData.isDrawing = true;
    this.rpcOnce(REMOTE, method, args, null);
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>) {
    if (object === REMOTE && DRAWS.includes(method)) GameData.lotteryData.isDrawing = false;
  }

  private setLotteryResult({ awardItems, fakeCardAwards, ...record }: Answers[2201]) {
    this.answered('lottery');
    const { lotteryData, profile } = GameData;
    const { templateId: type } = record;
    const pool = poolOf(type);
    pool.setData({ ensureCount: 0, ...record });
    pool.lockUpdate(UPDATE_HOLD_MS);
    pool.update();
    profile.simpleData.setLotteryWeekCountAwardList();
    lotteryData.awardList.push(...AwardItem.generate(fakeCardAwards));

    if (!awardItems?.length) lotteryData.isDrawing = false;
    else if (type === NEW_POOL && !profile.simpleData.isGuideFinish(FIRST_DRAW_GUIDE)) {
      WarriorLotteryAwardResultCmd.start({ awards: AwardItem.generate(awardItems), type });
    } else this.showResult(pool, awardItems);
    this.checkWarriorCommonLottery();
    this.notify('WARRIOR_LOTTERY_WEEK_COUNT_FRESH');
  }

  private updateMeetLottery(answer: Drawn) {
    this.answered('meetLottery');
    this.setWishResult(answer, 'WARRIOR_LOTTERY_MEET_RESULT');
    this.checkMeetLottery();
  }

  private updateLimitLottery(answer: Drawn) {
    this.answered('limitLottery');
    this.setWishResult(answer, 'WARRIOR_LOTTERY_LIMIT_RESULT');
  }

  /** The pool's screen plays its show first, and updates the pool after it. It may have closed meanwhile. */
  private setWishResult(
    { templateId, ensureCount = 0, lotteryCount = 0, meetMap = {}, awardItems }: Drawn,
    news: 'WARRIOR_LOTTERY_MEET_RESULT' | 'WARRIOR_LOTTERY_LIMIT_RESULT',
  ) {
    const pool = poolOf(templateId);
    pool.setData({ ensureCount, lotteryCount, meetMap });
    if (awardItems?.length && Facade.isHeard(news)) {
      this.notify(news, awardItems);
      return;
    }
    if (awardItems?.length) this.showResult(pool, awardItems);
    else GameData.lotteryData.isDrawing = false;
    pool.update();
  }

  /** The result's screen has not come. */
  private showPlainly({ data: awards }: Notice<'WARRIOR_LOTTERY_RESULT_LOST'>) {
    GameData.lotteryData.isDrawing = GameData.upData.isDrawing = false;
    for (const { id } of awards) this.useDrawnCard(id);
    AwardResultView.alert({ awardList: awards, notMerge: true });
  }

  private checkResetLesson() {
    const { lotteryData, warriorData } = GameData;
    if (!lotteryData.opening) return;
    const { key: from, value: below } = ConstantTemplate.getKeyValue(RESET_RANGE);
    const count = warriorData.getRecruitedWarriorNumByColor(ORANGE);
    lotteryData.showReset = count >= from && count < below;
  }

  private setMeetWarriorId(formId = 0) {
    this.answeredUpTo('meetWarriorId', ([wish]) => wish === formId);
    setWish(poolOf(MEET_POOL), formId);
  }

  private setLimitWarriorId(formId = 0) {
    this.answeredUpTo('limitWarriorId', ([wish]) => wish === formId);
    setWish(poolOf(LIMIT_POOL), formId);
  }

  private setWeekCountAward(templateId: number) {
    this.answered('receiveWeekCountAward', templateId);
    const { simpleData } = GameData.profile;
    const entry = simpleData.lotteryWeekCountAwardMap[templateId];
    if (!entry) return;
    AwardResultView.alert({ awardList: entry.getTemplate().award, notMerge: true });
    simpleData.warriorLotteryWeekCountReceiveds = [...simpleData.warriorLotteryWeekCountReceiveds, templateId];
    simpleData.setLotteryWeekCountAwardList();
    this.checkWarriorCommonLottery();
    this.notify('WARRIOR_LOTTERY_COUNT_AWARD_RECEIVE');
  }

  /** Draws beyond the full bar count for the next one. */
  private resetWeekCount() {
    const { simpleData } = GameData.profile;
    const pool = poolOf(COMMON_POOL);
    simpleData.warriorLotteryWeekCountReceiveds = [];
    pool.warriorLotteryResetTime = DateUtil.now();
    pool.weekCount = Math.max(0, pool.weekCount - WEEK_SPAN);
    simpleData.setLotteryWeekCountAwardList();
    this.checkWarriorCommonLottery();
    pool.update();
  }

  checkWarriorCommonLottery(): void {
    CallLater.add(this, this.doCheckWarriorCommonLottery);
  }

  checkWarriorRelationLottery(): void {
    CallLater.add(this, this.doCheckWarriorRelationLottery);
  }

  checkMeetLottery(): void {
    CallLater.add(this, this.doCheckMeetLottery);
  }

  private getWatched(): [data: Updater, check: () => void][] {
    const { itemData, profile } = GameData;
    return [
      [itemData.getItemPack(PROPS), this.checkBag],
      [itemData.getDefaultItem(RELATION_JADE), this.checkWarriorRelationLottery],
      [profile.getCd(CounterId.FREE_DRAWS), this.checkWarriorCommonLottery],
    ];
  }

  private checkBag() {
    CallLater.add(this, this.doCheckWarriorNewLottery);
    this.checkWarriorCommonLottery();
    this.checkMeetLottery();
  }

  private checkTips() {
    this.checkWarriorRelationLottery();
    this.checkBag();
  }

  /** Two pools carry the dot of the carry sword, too. */
  private checkCarriers() {
    this.doCheckWarriorNewLottery();
    this.doCheckWarriorCommonLottery();
  }

  private doCheckWarriorNewLottery() {
    const pool = poolOf(NEW_POOL);
    setTip(
      FeatureId.SUMMON_NEW,
      GameData.profile.simpleData.carrySwordTip + Number(pool.holdsItemsFor(TEN) && pool.restCount > 0),
    );
  }

  private doCheckWarriorCommonLottery() {
    const { profile } = GameData;
    const pool = poolOf(COMMON_POOL);
    const canDraw = pool.dayRest > 0 && (!pool.getCost(1) || pool.holdsItemsFor(TEN));
    const { simpleData } = profile;
    setTip(
      FeatureId.SUMMON_COMMON,
      simpleData.carrySwordTip + Number(canDraw) + Number(simpleData.hasLotteryWeekCountAward()),
    );
  }

  private doCheckWarriorRelationLottery() {
    setTip(FeatureId.SUMMON_RELATION, Number(poolOf(RELATION_POOL).holdsItemsFor(TEN)));
  }

  private doCheckMeetLottery() {
    setTip(FeatureId.SUMMON_MEET, Number(poolOf(MEET_POOL).holdsItemsFor(TEN)));
  }
}

function setWish(pool: WarriorLottery, formId: number) {
  pool.meetWarriorFormId = formId;
  pool.update();
}

/** Says so when the day or the pool has fewer. */
function checkDrawsLeft({ templateId: type, restCount }: WarriorLottery, count: number): boolean {
  const isLifted = type === COMMON_POOL && GameData.activityData.isActivityRunning(ActivityId.NO_DAILY_DRAW_LIMIT);
  if (DAILY_DRAWS[type] && !isLifted && GameData.profile.getCd(DAILY_DRAWS[type]).getValue() < count) {
    TipsView.showAlert('今日剩餘次數不足！');
    return false;
  }
  if (restCount < count) TipsView.showAlert(GameResource.fill('召喚次數僅剩{0}次！', restCount));
  return restCount >= count;
}
