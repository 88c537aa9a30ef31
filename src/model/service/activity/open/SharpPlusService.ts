/*
 * Keeps the player's state of a points event in GameData.sharpData, and the server's total beside
 * it in globalInfo. Requests go out through rpcOnce or rpcLast, and their answers settle them,
 * store the change and show the award. Changes to the event's data pass through changed, which
 * also asks for a recount of the tips; changes to goods, active points and open features ask for
 * the recount too. Quests are counted by a separate check that feeds the same dictionary. Damage
 * is the exception in timing: while a boss fight shows, news of it is held back until the fight
 * ends.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { DAILY_POINTS, PROPS } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Facade, type Notice, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { SHARP_PLUS_SCORE, type SharpPlusData } from '@/model/meta/activity/SharpPlusData';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Fields } from '@/model/meta/Updater';
import { ShareService } from '@/model/service/common/favor/ShareService';
import { FightService } from '@/model/service/pve/fight/FightService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/**
 * The kinds of the event's parts. They are the keys of typeTipDic and are compared with the types
 * in the theme's typePosList, so the numbers must fit the configuration.
 */
export const [SEAL, BOSS, QUESTS, EXCHANGE, SHARE] = [1, 2, 3, 4, 5];

const REMOTE = 'sharpPlusRO';
const BOSS_FIGHT = 25;

/** Everything that the player has of a run. */
export type SharpPlusRecord = Omit<Fields<SharpPlusData>, 'nextNoConfirm' | 'typeTipDic' | 'singleTipNum'>;

/**
 * Ties the message numbers to their payloads. Where an answer is just a number, the comment beside
 * it tells whether it is an id or an amount.
 */
declare module '@/core/mvc' {
  interface Answers {
    21301: number; // the award for the server's points that was taken
    21302: number; // the award for the player's own points that was taken
    21303: SharpPlusRecord & { totalScore?: number };
    21304: number; // the server's points
    21305: { count: number; score: number };
    21306: number; // the award for damage that was taken
    21307: { bossId: number }; // the boss of a new day
    21308: number; // the best damage of a single fight today
    21309: number; // the award for sharing that was taken
    21310: null; // the box of the day's share was taken
    21311: { shareCount: number; lastShareTime: number; canShareReceived: boolean };
    21312: number; // the player's own points
    21313: null; // the event is over
    21401: { templateId: number; count: number };
    21403: { templateId: number; remind: boolean };
    21404: Goods[]; // what a payment has brought for the exchange
  }
  interface Notifications {
    /** The event is over: its screens close. */
    SHARPPLUS_BOSS_CLOSE: undefined;
    /** The points that a strengthening of the seal has given. */
    SHARPPLUS_SEAL_SUCC: number;
    SHARPPLUS_FIGHT_FINISH: undefined;
  }
}

/**
 * Needs both the running activity and the opened feature. It is a function because either can
 * change while the game runs.
 */
const isOn = () =>
  GameData.activityData.isActivityRunning(ActivityId.SHARP_PLUS) &&
  GameData.featureData.isFeatureOpen(FeatureId.SHARP_PLUS);

/** The event in which a whole server collects points: a seal, a boss, quests, an exchange and shares. */
export class SharpPlusService extends Service {
  /** The damage of the fight that still shows: its head counts from the best one before it. */
  private hurtToCome = 0;

  override onRegister(): void {
    super.onRegister();
    // Wrapped in an arrow function so that sharpFightEnd keeps its this. Fights of this type alone
    // are reported here.
    this.getService(FightService).registerFightEnd(BOSS_FIGHT, (record: FightRecord) => this.sharpFightEnd(record));
    this.onRpc(21301, this.setTotalAward);
    this.onRpc(21302, this.setSingleAward);
    this.onRpc(21303, this.setSharpPlusData);
    this.onRpc(21304, this.setTotalScore);
    this.onRpc(21305, this.setSealStrong);
    this.onRpc(21306, this.setBossAwardUpdate);
    this.onRpc(21307, this.setPlusBossInit);
    this.onRpc(21308, this.setHurtUpdate);
    this.onRpc(21309, this.setAwardTotalReceive);
    this.onRpc(21310, this.setAwardReceive);
    this.onRpc(21311, this.setShareSucc);
    this.onRpc(21312, this.setSharpPlusItemAdd);
    this.onRpc(21313, this.setSharpPlusDataFinish);
    this.onRpc(21401, this.setExchangeAward);
    this.onRpc(21403, this.setExchangeCheck);
    // The goods in the message are not used: the answer merely causes a recount, because an
    // exchange may have become possible.
    this.onRpc(21404, this.checkFeatureTip);
    this.onActivity(ActivityId.SHARP_PLUS, { start: this.resetSharpPlusData });
    this.onNotify('SHARP_PLUS_QUESTS_UPDATE', this.checkQuests);
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
  }

  override onInitialize(): void {
    super.onInitialize();
    const { itemData, featureData } = GameData;
    // What can be exchanged depends on the goods in this pack, and the seal on the daily points.
    // The opening of features is watched as well, because the count is skipped while the feature
    // is shut.
    itemData.getItemPack(PROPS).onUpdate(this, this.checkFeatureTip);
    itemData.getDefaultItem(DAILY_POINTS).onUpdate(this, this.checkFeatureTip);
    featureData.on('FEATURE_UPDATE', this, this.checkFeatureTip);
    DateUtil.onDaily(this, this.onDaily);
    this.checkQuests();
    this.checkFeatureTip();
  }

  override onUninitialize(): void {
    // The service may be initialised again, and damage held back for a fight must not reach the
    // next session.
    this.hurtToCome = 0;
    super.onUninitialize();
  }

  receiveTotalAward(id: number): void {
    this.rpcOnce(REMOTE, 'receiveTotalAward', [id]);
  }

  receiveSingleAward(id: number): void {
    this.rpcOnce(REMOTE, 'receiveSingleAward', [id]);
  }

  strengthenSeal(): void {
    // The request has no id to be told apart by, so setSealStrong settles it by name alone. A
    // second call before the answer is not sent.
    this.rpcOnce(REMOTE, 'strengthenSeal', [], null);
  }

  attackBoss(): void {
    this.getService(FightService).startFight(new FightParamsContext(BOSS_FIGHT));
  }

  receiveBossAward(id: number): void {
    this.rpcOnce(REMOTE, 'receiveBossAward', [id]);
  }

  /** Without `haveRes`, jade makes up for what is missing. */
  exchangeAward(id: number, haveRes: boolean): void {
    this.rpcOnce(REMOTE, 'exchangeAward', [id, haveRes]);
  }

  /** The server hears that the tick changes, not to what: each change counts. */
  exchangeCheckBox(id: number, wished: boolean): void {
    this.rpcLast(REMOTE, 'exchangeCheckBox', [id], wished, true);
  }

  /** Only on the platforms of mini-games does anybody hear of it. */
  share(): void {
    // On these platforms the request goes out from the callback of the share; elsewhere it goes at
    // once.
    const inMiniGame = ClientConfig.isZkWxGame() || ClientConfig.isWmWxGame() || ClientConfig.isTTMiniGame();
    if (inMiniGame) this.getService(ShareService).shareCommon(() => this.shareSucc());
    else this.shareSucc();
  }

  shareSucc(): void {
    this.rpcOnce(REMOTE, 'share', [], null);
  }

  receiveShareBox(): void {
    this.rpcOnce(REMOTE, 'receiveShareBox', [], null);
  }

  receiveShareAward(id: number): void {
    this.rpcOnce(REMOTE, 'receiveShareAward', [id]);
  }

  /**
   * The server's total is split off because it lives in globalInfo; the rest belongs to the
   * player. A missing total counts as 0.
   */
  private setSharpPlusData({ totalScore = 0, ...record }: Answers[21303]) {
    this.hurtToCome = 0;
    this.renew(totalScore, record);
  }

  /** A run begins with nothing. What the server tells of it comes later. */
  private resetSharpPlusData() {
    // The templateId is carried over because the theme and the awards are looked up by it; without
    // it doCheckFeatureTip would find no theme and stop.
    this.renew(0, { templateId: GameData.sharpData.templateId });
  }

  /** What the record leaves out is 0 or empty. */
  private renew(totalScore: number, record: SharpPlusRecord) {
    const { sharpData, globalInfo } = GameData;
    // Read before dropData clears it, and put back afterwards, since it is not part of what the
    // server tells. As the last field of the spread it also wins over the record.
    const { nextNoConfirm } = sharpData;
    sharpData.dropData();
    globalInfo.sharpPlusTotalScore = totalScore;
    this.changed({ ...record, nextNoConfirm });
    // The quests are not part of the record, so their number has to be counted anew after the data
    // was dropped.
    this.checkQuests();
  }

  private setSharpPlusDataFinish() {
    this.notify('SHARPPLUS_BOSS_CLOSE');
  }

  /** Also heard when the event has stopped while the line was down. */
  private onActivityStop({ data }: Notice<'ACTIVITY_STOP'>) {
    if (data.id === ActivityId.SHARP_PLUS) this.notify('SHARPPLUS_BOSS_CLOSE');
  }

  private onDaily() {
    this.hurtToCome = 0;
    // Clears what belongs to a single day. The points, the awards taken for them and the number of
    // shares go on, and bossId stays until message 21307 names the new boss.
    this.changed({ bossAwardReceiveds: [], hurt: 0, canShareReceived: false, sealStrongCount: 0 });
    this.notify('SHARPPLUS_BOSS_REFRESH');
  }

  private checkQuests() {
    CallLater.add(this, this.doCheckQuests);
  }

  private doCheckQuests() {
    const { sharpData, questsData } = GameData;
    // Without running quests the dictionary is left alone.
    if (!sharpData.isRunning(QUESTS)) return;
    sharpData.typeTipDic[QUESTS] = questsData.sharpPlusQuestsList.filter((quests) => quests.isCompassable()).length;
    // Changes no field, but passes on the news and asks for the recount, whose own comparison
    // would not notice this number: it is already written by then.
    this.changed({});
  }

  /**
   * The common way for changes to the event's data, so that none of them misses the recount. An
   * empty object is allowed, for values that are stored elsewhere.
   */
  private changed(fields: Partial<Fields<SharpPlusData>>) {
    const { sharpData } = GameData;
    sharpData.change(fields);
    this.checkFeatureTip();
  }

  private setTotalScore(score: number) {
    // Not a field of sharpData, hence the empty change below: awards for the total may have come
    // within reach.
    GameData.globalInfo.sharpPlusTotalScore = score;
    this.changed({});
  }

  private setSharpPlusItemAdd(singleScore: number) {
    this.changed({ singleScore });
  }

  private setTotalAward(id: number) {
    this.answered('receiveTotalAward', id);
    // The id is appended in a new array, and before the window shows, so that the award already
    // counts as received behind it. An unknown id gives an empty list of awards.
    this.changed({ totalReceiveds: [...GameData.sharpData.totalReceiveds, id] });
    AwardResultView.alert({ awardList: GameConfig.getSharpPlusAwardTemplate(id)?.awards ?? [] });
  }

  private setSingleAward(id: number) {
    this.answered('receiveSingleAward', id);
    this.changed({ singleReceiveds: [...GameData.sharpData.singleReceiveds, id] });
    AwardResultView.alert({ awardList: GameConfig.getSharpPlusAwardTemplate(id)?.awards ?? [] });
  }

  /**
   * If the seal's screen listens, it gets the score and the window is left to it; otherwise the
   * award shows at once. Count is the new total of the day, not an increase.
   */
  private setSealStrong({ count, score }: Answers[21305]) {
    this.answered('strengthenSeal');
    this.changed({ sealStrongCount: count });
    // The seal's screen plays it first.
    if (Facade.isHeard('SHARPPLUS_SEAL_SUCC')) this.notify('SHARPPLUS_SEAL_SUCC', score);
    else this.showSealScore(score);
  }

  showSealScore(score: number): void {
    // Points are no goods of the bag, so an award item is made for them to fit the common window.
    AwardResultView.alert({ awardList: AwardItem.generate([{ id: SHARP_PLUS_SCORE, num: score }]) });
  }

  private setPlusBossInit({ bossId }: Answers[21307]) {
    // The damage held back was dealt to the boss before, and would otherwise be credited to the
    // new one when the fight ends.
    this.hurtToCome = 0;
    this.changed({ bossId, hurt: 0, bossAwardReceiveds: [] });
  }

  private setHurtUpdate(hurt: number) {
    // The best damage can arrive while the fight is still being shown. It is kept aside then, so
    // that the screen does not give away the result; sharpFightEnd stores it.
    if (GameData.fightData.fight?.type === BOSS_FIGHT) this.hurtToCome = hurt;
    else this.changed({ hurt });
  }

  private sharpFightEnd(record: FightRecord) {
    const { defendLoss = 0 } = record.getResultAction() ?? {};
    // A fight that began before midnight may end when another boss is already set. Its damage is
    // then left out, because the defender is not today's boss.
    const isOfToday = record.defender.playerId === GameData.sharpData.bossId;
    // Takes the highest of the stored best, the value held back and this fight's loss: 500, 800
    // and 700 give 800. For yesterday's boss, after the reset, 0, 0 and 0 give 0. Thus a weaker
    // fight does not lower the best, and a missing message is made up for by the fight's own
    // record.
    const hurt = Math.max(GameData.sharpData.hurt, this.hurtToCome, isOfToday ? defendLoss : 0);
    this.hurtToCome = 0;
    this.changed({ hurt });
    this.notify('SHARPPLUS_FIGHT_FINISH');
  }

  private setBossAwardUpdate(id: number) {
    this.answered('receiveBossAward', id);
    this.changed({ bossAwardReceiveds: [...GameData.sharpData.bossAwardReceiveds, id] });
    this.notify('QUESTS_DAILY_AWARD_SUCC');
    AwardResultView.alert({ awardList: GameConfig.getSharpPlusBossAwardTemplate(id)?.awards ?? [] });
  }

  private setShareSucc(shared: Answers[21311]) {
    this.answered('share');
    // The names in the answer are those of the fields, so it can be handed on whole: count, time
    // and box change together.
    this.changed(shared);
  }

  private setAwardReceive() {
    this.answered('receiveShareBox');
    const { templateId } = GameData.sharpData;
    this.changed({ canShareReceived: false });
    // The content of the box belongs to the theme of the run, not to an id in the answer, which
    // carries none.
    AwardResultView.alert({ awardList: GameConfig.getSharpPlusTemplate(templateId)?.shareAwards ?? [] });
  }

  private setAwardTotalReceive(id: number) {
    this.answered('receiveShareAward', id);
    this.changed({ shareReceiveds: [...GameData.sharpData.shareReceiveds, id] });
    AwardResultView.alert({ awardList: GameConfig.getSharpPlusShareTemplate(id)?.awards ?? [] });
  }

  private setExchangeAward({ templateId, count }: Answers[21401]) {
    this.answered('exchangeAward', templateId);
    // The count is the new total for this exchange and replaces the old one: { 3: 1 } with an
    // answer of 2 for exchange 3 becomes { 3: 2 }. The others are copied unchanged.
    this.changed({ exchangeCounts: { ...GameData.sharpData.exchangeCounts, [templateId]: count } });
    const { award } = GameConfig.getSharpPlusExchangeTemplate(templateId) ?? {};
    if (award) AwardResultView.alert({ awardList: [award] });
  }

  private setExchangeCheck({ templateId, remind }: Answers[21403]) {
    // The answer is matched to its request by the id among the arguments, since ticks of several
    // exchanges can be under way.
    this.answeredWish('exchangeCheckBox', ([id]) => id === templateId);
    // The list holds the exchanges that do not remind. The id is removed first and added again
    // just when silenced, so it cannot stand there twice: from [2, 5], reminding of 5 gives [2],
    // silencing 5 gives [2, 5].
    const others = GameData.sharpData.exchangeSilenced.filter((id) => id !== templateId);
    this.changed({ exchangeSilenced: remind ? others : [...others, templateId] });
  }

  checkFeatureTip(): void {
    CallLater.add(this, this.doCheckFeatureTip);
  }

  private doCheckFeatureTip() {
    const { sharpData, featureData } = GameData;
    const theme = GameConfig.getSharpPlusTemplate(sharpData.templateId);
    // While the event is off, or its theme unknown, the tips keep their last values. The watch on
    // FEATURE_UPDATE brings the count when the feature opens.
    if (!isOn() || !theme) return;
    // Taken as text before anything is written, because the comparison at the end is about
    // content: the dictionary below is a new object in any case.
    const before = JSON.stringify([sharpData.typeTipDic, sharpData.singleTipNum]);
    // The quests count their own.
    sharpData.typeTipDic = { ...sharpData.typeTipDic, ...countTips(sharpData) };
    sharpData.singleTipNum = sharpData.singleAwardList.filter((one) => sharpData.getAwardState(one) === 'due').length;
    const { typeTipDic, singleTipNum, totalAwardList } = sharpData;
    // An entry of the theme counts as one, however many things wait behind it. With 2 seals and 1
    // share waiting, 1 award for the total, 1 own award and no exchange, the tip is 2 + 1 + 1 + 0
    // = 4.
    const entries = theme.typePosList.filter(({ type }) => typeTipDic[type] > 0).length;
    const total = totalAwardList.filter((one) => sharpData.getAwardState(one) === 'due').length;
    featureData
      .getFeature(FeatureId.SHARP_PLUS)
      .setTipNum(entries + total + singleTipNum + Number(typeTipDic[EXCHANGE] > 0));
    // Listeners are told just when a number has changed, so a recount with the same result causes
    // no redrawing.
    if (JSON.stringify([typeTipDic, singleTipNum]) !== before) sharpData.update();
  }
}

/**
 * Counts what waits in the parts other than the quests, and leaves those out so that their number
 * survives the merge. It writes nothing itself.
 */
function countTips(data: SharpPlusData): Record<number, number> {
  const { hurt, lastShareTime, canShareReceived } = data;
  const hurts = data.getBossAwardTemplateList().filter((one) => data.getBossAwardState(one) === 'due');
  const shares = GameConfig.getSheetList('sharpPlusShare', 'id').filter((one) => data.getShareState(one) === 'due');
  // An exchange counts if the player wants to be reminded, it is not sold out and his goods cover
  // it. Those that jade would have to complete are not counted.
  const exchanges = GameConfig.getSheetList('sharpPlusExchange', 'id').filter(
    (one) => data.isReminded(one) && !data.isSoldOut(one) && GameUtil.checkItemConsumeList(one.consumeList),
  );
  // Boss and share hold more than awards: no damage yet today adds 1, a day without a share adds
  // 1, and an unopened box adds another. Two due boss awards with damage above 0 give 2.
  const counts = {
    [SEAL]: data.getCanSealCount(),
    [BOSS]: hurts.length + Number(hurt <= 0),
    [EXCHANGE]: exchanges.length,
    [SHARE]: shares.length + Number(!DateUtil.isToday(lastShareTime)) + Number(canShareReceived),
  };
  // Parts that are not running are taken out. The keys have become text in Object.entries and are
  // turned back into numbers for the question.
  return Object.fromEntries(Object.entries(counts).filter(([kind]) => data.isRunning(Number(kind))));
}
