/*
 * Carries the player's actions in the limited hero events to the server and writes the answers
 * into the themes of `GameData.upData`. A request first passes checks on cost, limits or state;
 * its answer arrives at a handler registered in `onRegister`, which closes the request, changes
 * the theme through `changed`, and shows awards where there are some. Each change ends in a new
 * count of what is due, from which the dots of screens, shop tabs and pass are set.
 * `upData.isDrawing` is a lock shared by all themes, so one draw has to be finished before another
 * can start.
 */
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { CURRENCIES, JADE, PROPS } from '@/conf/goods';
import { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { WarriorUpExchangeTemplate, WarriorUpGiftTemplate, WarriorUpLoginTemplate } from '@/conf/summon/summon';
import { WarriorUpBossTemplate } from '@/conf/summon/WarriorUpBossTemplate';
import type { WarriorUpStarGiftTemplate } from '@/conf/summon/WarriorUpStarGiftTemplate';
import { type Answers, type Notice, Service } from '@/core/mvc';
import { AwardResultView, type Goods, TipsView } from '@/core/ui';
import { FightParamsContext } from '@/model/meta/fight/FightParamsContext';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { ShopItemRecord } from '@/model/meta/shop/ShopItem';
import { WarriorLotteryResultContext as Result, TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import type { WarriorUpRecord, WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import { FightService } from '@/model/service/pve/fight/FightService';
import { WarriorLotteryResultCmd, WarriorUpCmd } from '@/modules/activity/commands';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

/**
 * The kinds of screen. They are the keys of `typeTipDic`, the values compared with `type` in
 * `typePosList`, and what `isRunning` is asked with, so they have to agree with the configuration.
 */
export const [SUMMON, LOGIN, QUESTS, BOSS, SHOP, STARS] = [1, 2, 3, 4, 5, 6];
export const BOSS_TIP = 'LOCAL_WARRIOR_UP_BOSS_TIP';

/**
 * The remote object of all requests here. `onRefused` compares with it as well, to recognise its
 * own draw.
 */
const REMOTE = 'warriorUpRO';
const BOSS_FIGHT = 24;
/**
 * The key of a constant, not the price: `buyLevel` multiplies the value stored under it by the
 * number of levels.
 */
export const LEVEL_PRICE = 6203;
const HIGHEST_LEVEL = 6202;
/** The numbers change when the result has covered them. */
const UPDATE_HOLD_MS = 600;
const GROUND = 'ui/bg/lottery_meet_bg.jpg';

/**
 * Shared by the three answers about the pass. `setPass` takes `type` and `awardList` out, and the
 * rest goes into the theme as it is, so its names have to match those of the record.
 */
type PassAnswer = Pick<
  WarriorUpRecord,
  'passBaseReceives' | 'passHighReceives' | 'passLevel' | 'passExp' | 'buyHighPass'
> & {
  type: number;
  awardList?: Goods[];
};

/**
 * Adds the answers to the shared interface by their number, which gives `onRpc` and the handlers
 * below their types.
 */
declare module '@/core/mvc' {
  interface Answers {
    /** `childType`: the screen to open at once; `childTab`: its tab. */
    2210: WarriorUpRecord & { childType?: string; childTab?: string };
    /**
     * Both counts may be absent and are then read as 0. An answer without `awardItems` also ends
     * the draw.
     */
    2211: { type: number; ensureCount?: number; lotteryCount?: number; awardItems?: Goods[] };
    2212: { type: number; totalLoginDays: number };
    2213: number; // the day whose award was taken
    2215: { templateId: number; num: number };
    2216: ShopItemRecord;
    2217: { type: number; bossId?: number };
    2218: number; // the damage award that was taken
    2219: { type: number; lotteryInfoId: number };
    2220: Record<number, number> | null; // theme → its boss
    2221: PassAnswer; // the high pass was bought
    2222: { type: number; passLevel: number; passExp?: number };
    2223: PassAnswer; // levels were bought
    2224: PassAnswer; // a level's awards were taken
    2250: number; // the star gift whose free part was taken
    2251: number; // the star gift whose other part was paid
    2252: { type: number; selectWarrior: number };
    2253: { type: number }; // the star gifts begin anew
  }
  interface Notifications {
    WARRIOR_LOTTERY_SELECT_SUCC: undefined;
    WARRIOR_UP_BOSS_FIGHT_FINISH: undefined;
    WARRIOR_UP_EXCHANGE_SUCC: undefined;
    WARRIOR_UP_GROUP_UPDATE: undefined;
    WARRIOR_UP_PASS_AWARD_UPDATE: undefined;
    WARRIOR_UP_PASS_BUY_HIGH: undefined;
    WARRIOR_UP_PASS_LEVEL_BUY_SUCC: undefined;
    /** The event is over, and the player knows it: its screens close. */
    WARRIOR_UP_ACTIVITY_STOP: undefined;
  }
}

const themes = () => Object.values(GameData.upData.typeDic);
/**
 * Undefined for an unknown id. Handlers that get to the theme through a template pass 0 if there
 * is no template, and return if no theme comes of it.
 */
const themeOf = (id: number): WarriorUpType | undefined => GameData.upData.typeDic[id];

/** The limited hero events: summons, logins, quests with a pass, a boss, a shop, and gifts for a hero's stars. */
export class WarriorUpService extends Service {
  override onRegister() {
    super.onRegister();
    // The end of a fight isn't among the answers registered below. FightService hands it over by
    // the kind of fight, the same one that `attackBoss` starts with.
    this.getService(FightService).registerFightEnd(BOSS_FIGHT, (record: FightRecord) => this.warriorUpFightEnd(record));
    this.onRpc(2210, this.setLotteryInfo);
    this.onRpc(2211, this.setLotteryResult);
    this.onRpc(2212, this.setLoginDaysUpdate);
    this.onRpc(2213, this.setLoginAwardReceived);
    this.onRpc(2215, this.setExchangeResult);
    this.onRpc(2216, this.setGiftBuy);
    this.onRpc(2217, this.setBossDataClear);
    this.onRpc(2218, this.setBossReceived);
    this.onRpc(2219, this.setChooseLotteryInfo);
    this.onRpc(2220, this.setWarriorUpGroupUpdate);
    this.onRpc(2221, this.setBuyHighPassSucc);
    this.onRpc(2222, this.setPassExpAward);
    this.onRpc(2223, this.setBuyLevelSucc);
    this.onRpc(2224, this.setPassLevelReceive);
    this.onRpc(2250, this.setFreeAward);
    this.onRpc(2251, this.setPayAward);
    this.onRpc(2252, this.setSelectWarrior);
    this.onRpc(2253, this.setClearBuyData);
    this.onNotify('ACTIVITY_START', this.onActivityStart);
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('PATH_WARRIOR_UP', ({ data: { theme, kind } }) => this.getLotteryInfo(theme, kind));
    this.onNotify('REQUEST_REFUSED', this.onRefused);
    // Quests and the state of partners lie outside the themes, but decide about their dots. These
    // notices therefore lead to a new count without changing a theme.
    this.onNotify('QUESTS_DREAM_INFO_UPDATE_LIST', this.checkFeatureTip);
    this.onNotify('WARRIOR_STAR_UPGRADE', this.checkFeatureTip);
    this.onNotify('WARRIOR_RECRUIT', this.checkFeatureTip);
    this.onNotify('AWAKEN_STAGE_UP', this.checkFeatureTip);
  }

  override onInitialize() {
    super.onInitialize();
    const { upData, itemData, profile } = GameData;
    // Has to come before `themes()` is read, because the cooldowns to listen to are collected from
    // the themes it creates.
    upData.initTypes();
    const lotteries = themes().map((theme) => theme.getLotteryTemplate());
    const draws = lotteries.flatMap(({ freeCd, countCd }) => [profile.getCd(freeCd), profile.getCd(countCd)]);
    // Whatever a draw or an exchange is paid with, and the counters of free and daily draws, can
    // change without an answer to this service. Each of them asks for a new count of the dots.
    for (const supply of [...itemData.getItemPacks([CURRENCIES, PROPS]), ...draws])
      supply.onUpdate(this, this.checkFeatureTip);
    DateUtil.onDaily(this, this.onDaily);
    this.checkFeatureTip();
  }

  override onUninitialize() {
    super.onUninitialize();
    // A draw still waiting for its answer would otherwise leave the lock on, and `lottery` would
    // refuse each draw after the next start.
    GameData.upData.isDrawing = false;
  }

  /** Opens an event, and at once one of its screens on one of its tabs. */
  getLotteryInfo(type: number, childType = 0, childTab = 0): void {
    // The request is kept under `type`, and `setLotteryInfo` looks for it by the record's
    // `templateId`. If the two differed, the data would arrive but the screen would not open.
    this.rpcLast(REMOTE, 'getLotteryInfo', [type, childType, childTab], type, true);
  }

  lottery(type: number, count: number): void {
    const { upData, profile } = GameData;
    const theme = themeOf(type);
    // The lock is tested first, so a second tap during a draw brings neither a message nor a check
    // of costs.
    if (upData.isDrawing || !theme) return;
    const { countCd, freeCd, consume } = theme.getLotteryTemplate();
    // A `countCd` of 0 means that the draws of a day are not limited here. Otherwise all of them
    // must fit: with 5 left, a draw of ten is turned down as a whole.
    if (countCd && profile.getCd(countCd).getValue() < count) {
      TipsView.showAlert('今日剩餘次數不足！');
      return;
    }
    if (!theme.isRunning()) {
      TipsView.showAlert('活動已經結束！');
      return;
    }
    // Only a single draw can be free. A draw of ten pays for all ten, even while the free one is
    // waiting.
    const isFree = count === 1 && freeCd > 0 && profile.getCd(freeCd).getValue() > 0;
    if (!isFree && consume) {
      // The price is that of one draw times the number, so 1 ticket becomes 10 for a draw of ten.
      // If the check fails, the lock has not been set yet and nothing has to be undone.
      if (!GameUtil.checkItemConsume(ConsumeItem.createBy(consume.id, consume.num * count), true, true)) return;
    }
    // First, since a call without a connection is refused at once.
    upData.isDrawing = true;
    // From here the lock is released by an answer without awards, by a refusal, or when the
    // service is shut down. After an answer with awards it stays on in this class.
    this.rpcStep(REMOTE, 'lottery', [type, count], null);
  }

  /** The hero to draw for. */
  chooseLotteryInfo(type: number, infoId: number): void {
    // The player may change his mind before the answer comes, so `setChooseLotteryInfo` compares
    // both parameters with what the server confirms.
    this.rpcLast(REMOTE, 'chooseLotteryInfo', [type, infoId]);
  }

  receiveTotalLogin({ id }: WarriorUpLoginTemplate): void {
    this.rpcOnce(REMOTE, 'receiveTotalLogin', [id]);
  }

  /** All that waits at the level. */
  receivePassLevelAward(type: number, level: number): void {
    // Asks nothing unless an award of that level can be taken. The level is the key of the
    // request, because `setPassLevelReceive` closes it by level and not by theme.
    if (themeOf(type)?.isPassDue(level)) this.rpcOnce(REMOTE, 'receivePassLevelAward', [type, level], level);
  }

  buyLevel(type: number, count: number): void {
    // The whole sum is checked at once: at a price of 100, three levels need 300 jade.
    const cost = ConsumeItem.createBy(JADE, count * ConstantTemplate.getIntValue(LEVEL_PRICE));
    if (!GameUtil.checkItemConsume(cost, true, true)) return;
    if ((themeOf(type)?.passLevel ?? 0) >= ConstantTemplate.getIntValue(HIGHEST_LEVEL)) {
      TipsView.showAlert('通行令已滿級');
    } else this.rpcOnce(REMOTE, 'buyLevel', [type, count]);
  }

  exchange({ id, consumeList }: WarriorUpExchangeTemplate, num = 1): void {
    // Each cost is multiplied before the check: 200 of an item for one exchange make 600 for
    // three. All of them have to be covered.
    const costs = consumeList.map((cost) => ConsumeItem.createBy(cost.id, cost.num * num));
    if (GameUtil.checkItemConsumeList(costs, true, true)) this.rpcOnce(REMOTE, 'exchange', [id, num]);
  }

  buyGift({ id }: WarriorUpGiftTemplate): void {
    this.rpcOnce(REMOTE, 'buyGift', [id]);
  }

  attackBoss(type: number): void {
    // The theme's id goes along as `templateId`. The result comes back through the callback
    // registered with FightService, not as an answer to a call.
    this.getService(FightService).startFight(new FightParamsContext(BOSS_FIGHT, { templateId: type }));
  }

  receiveHurtAward(type: number, awardId: number): void {
    // The answer names the award alone, so the award's id has to be the key and not the theme,
    // which comes first in the parameters.
    this.rpcOnce(REMOTE, 'receiveWarriorUpBossHurtAward', [type, awardId], awardId);
  }

  /** From then on the star gifts follow the partner of that card. */
  selectWarrior(type: number, card: number): void {
    // The server decides whether the choice still counts. `starWarriorId` changes with its answer
    // and not here.
    this.rpcOnce(REMOTE, 'selectWarrior', [type, card]);
  }

  receiveStarGift({ id }: WarriorUpStarGiftTemplate): void {
    this.rpcOnce(REMOTE, 'receiveStarGift', [id]);
  }

  /**
   * The two fields for the screen are split off, so that what goes into the theme is the plain
   * record.
   */
  private setLotteryInfo({ childType, childTab, ...record }: Answers[2210]) {
    // The same record can also come without having been asked for. It then refreshes the data but
    // must not open a screen in front of the player.
    const isAwaited = this.answered('getLotteryInfo', record.templateId);
    // Stored before the command starts, so that the screen finds the theme filled.
    GameData.upData.setType(record);
    this.checkFeatureTip();
    if (!isAwaited) return;
    WarriorUpCmd.start({
      templateId: record.templateId,
      type: Number(childType) || 0,
      childType: Number(childTab) || 0,
    });
  }

  private onActivityStart({ data }: Notice<'ACTIVITY_START'>) {
    const theme = GameData.upData.getUpTypeByActivity(data.id);
    // The notice comes for every activity; those that belong to no theme are passed over.
    if (!theme) return;
    // A new run must not begin with the counts and taken awards of the last one.
    theme.dropData();
    this.changed(theme);
  }

  /** The quests of a theme go with it. The news of a stop may come when the next run is on. */
  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    const theme = GameData.upData.getUpTypeByActivity(activity.id);
    if (!theme || activity.isRunning()) return;
    const { questsData } = GameData;
    // Gathered in a list of its own first, so that deleting a quest can't disturb the lists while
    // they are being walked through.
    const quests = [
      ...questsData.getLimitDailyQuestsByType(theme.templateId),
      ...questsData.getLimitUltimateQuestsByType(theme.templateId),
    ];
    for (const one of quests) questsData.deleteQuests(one);
    this.changed(theme);
  }

  private onDaily() {
    // The themes' data stays as it is, but packs with a period and the awards of the boss depend
    // on the day. Screens have to read them again.
    for (const theme of themes()) theme.update();
    this.checkFeatureTip();
  }

  /**
   * The common way to change a theme: write, announce, count the dots anew. The type of `fields`
   * doesn't check names, so they have to be properties of the theme exactly as written there.
   * Lists are handed over as new arrays, not extended in place.
   */
  private changed(theme: WarriorUpType, fields: object = {}) {
    Object.assign(theme, fields);
    theme.update();
    this.checkFeatureTip();
  }

  private onRefused({ data: { object, method } }: Notice<'REQUEST_REFUSED'>) {
    // A refused draw gets no result that could release the lock. Refusals of other calls must
    // leave it alone, since a draw may be under way at the same time.
    if (object === REMOTE && method === 'lottery') GameData.upData.isDrawing = false;
  }

  private setLotteryResult({ type, ensureCount = 0, lotteryCount = 0, awardItems }: Answers[2211]) {
    // Closes the request before the theme is looked up, so that an answer for an unknown theme
    // doesn't leave it open.
    this.answered('lottery');
    const theme = themeOf(type);
    if (!theme) return;
    // Must precede `changed`, which announces the new counts. They would otherwise show on the
    // screen before the result covers it.
    theme.lockUpdate(UPDATE_HOLD_MS);
    this.changed(theme, { ensureCount, lotteryCount });
    const awards = AwardItem.generate(awardItems);
    // Without awards there is no result screen to open, so the draw ends here and the lock has to
    // go now.
    if (!awards.length) {
      GameData.upData.isDrawing = false;
      return;
    }
    // The answer doesn't repeat the number asked for, so the number of awards decides. Ten awards
    // give the screen for ten and repeat with ten; one award gives the single screen and repeats
    // with one.
    const isTen = awards.length > 1;
    // Goes through all checks of `lottery` again, so the repetition is paid for like a first draw.
    // It does nothing as long as `isDrawing` is still set.
    const again = () => this.lottery(type, isTen ? TEN : 1);
    const kind = isTen ? Result.TEN_DRAW : Result.SINGLE;
    const context = new Result(awards, Result.TYPE_WARRIOR_UP, kind, again, GROUND);
    context.warriorUpLottery = theme;
    WarriorLotteryResultCmd.start(context);
  }

  private setChooseLotteryInfo({ type, lotteryInfoId }: Answers[2219]) {
    // True when both the theme and the hero of the request are those of the answer. A confirmation
    // of another choice is thus not taken for this one.
    this.answeredWish('chooseLotteryInfo', ([of, id]) => of === type && id === lotteryInfoId, type);
    const theme = themeOf(type);
    if (theme) this.changed(theme, { lotteryInfoId });
    this.notify('WARRIOR_LOTTERY_SELECT_SUCC');
  }

  private setLoginDaysUpdate({ type, totalLoginDays }: Answers[2212]) {
    const theme = themeOf(type);
    if (theme) this.changed(theme, { totalLoginDays });
  }

  private setLoginAwardReceived(id: number) {
    this.answered('receiveTotalLogin', id);
    const template = GameConfig.getWarriorUpLoginTemplate(id);
    // The answer holds just the id of the award; the theme it belongs to is known from its
    // template.
    const theme = themeOf(template?.type ?? 0);
    if (!theme || !template) return;
    this.changed(theme, { totalLoginReceiveds: [...theme.totalLoginReceiveds, id] });
    AwardResultView.alert({ awardList: template.awardItems });
  }

  /**
   * No request of this class leads here, so there is none to close.
   */
  private setBuyHighPassSucc(answer: PassAnswer) {
    if (this.setPass(answer)) this.notify('WARRIOR_UP_PASS_BUY_HIGH');
  }

  private setBuyLevelSucc(answer: PassAnswer) {
    this.answered('buyLevel', answer.type);
    if (this.setPass(answer)) this.notify('WARRIOR_UP_PASS_LEVEL_BUY_SUCC');
  }

  private setPassLevelReceive(answer: PassAnswer) {
    const before = themeOf(answer.type);
    const taken = [...(answer.passBaseReceives ?? []), ...(answer.passHighReceives ?? [])];
    // Has to run before `setPass`: afterwards the levels count as taken, `isPassDue` is false, and
    // the request would stay open. The answer lists all levels ever taken, so those due until now
    // are the new ones. If 1 and 2 were taken and the answer says 1, 2 and 10, the request for 10
    // is closed.
    for (const level of taken) if (before?.isPassDue(level)) this.answered('receivePassLevelAward', level);
    if (this.setPass(answer)) this.notify('WARRIOR_UP_PASS_AWARD_UPDATE');
  }

  /**
   * The result tells the callers whether the theme exists, so that they don't announce a change
   * that didn't happen.
   */
  private setPass({ type, awardList, ...pass }: PassAnswer): boolean {
    const theme = themeOf(type);
    if (!theme) return false;
    // Goes through `setData` and not through the fields of `changed`, because the lists may be
    // null and `setData` makes empty ones of them.
    theme.setData(pass);
    this.changed(theme);
    const awards = AwardItem.generate(awardList, true);
    if (awards.length) AwardResultView.alert({ awardList: awards });
    return true;
  }

  private setPassExpAward({ type, passLevel, passExp = 0 }: Answers[2222]) {
    const theme = themeOf(type);
    if (theme) this.changed(theme, { passLevel, passExp });
  }

  private setWarriorUpGroupUpdate(group: Answers[2220]) {
    if (!group) return;
    for (const theme of themes()) theme.update();
    this.checkFeatureTip();
    this.notify('WARRIOR_UP_GROUP_UPDATE');
  }

  /** Another day, another boss. */
  private setBossDataClear({ type, bossId = 0 }: Answers[2217]) {
    const theme = themeOf(type);
    if (!theme) return;
    // Damage and taken awards are cleared together, since awards are reached by damage to the boss
    // of the day. A missing `bossId` or 0 keeps the boss that is there.
    this.changed(theme, { rank: 0, hurt: 0, hurtReceiveds: [], bossId: bossId || theme.bossId });
    const { rankData } = GameData;
    // The ranking is shared with other features. It is emptied only while it holds that of this
    // theme, or another list would vanish from the screen.
    if (rankData.type !== theme.getTemplate()?.rank) return;
    Object.assign(rankData, { rankList: [], myRank: 0 });
    rankData.update();
  }

  private setBossReceived(id: number) {
    this.answered('receiveWarriorUpBossHurtAward', id);
    const template = GameConfig.getWarriorUpBossAwardTemplate(id);
    const theme = themeOf(template?.type ?? 0);
    if (!theme || !template) return;
    // Adding the id turns the award from due to received, and so takes it out of the dot that is
    // counted next.
    this.changed(theme, { hurtReceiveds: [...theme.hurtReceiveds, id] });
    AwardResultView.alert({ awardList: template.awards });
  }

  private warriorUpFightEnd(record: FightRecord) {
    const boss = WarriorUpBossTemplate.getWarriorUpBossByPoint(record.defender.playerId);
    const theme = themeOf(boss?.type ?? 0);
    // Without a result of its own the fight counts as 0 damage, and a missing rank leaves the
    // theme's as it was.
    const { defendLoss = 0, rank = theme?.rank } = record.getResultAction() ?? {};
    // The best fight counts: after 350,000, a fight with 200,000 leaves `hurt` unchanged, while
    // the rank is still taken over. A fight without damage changes nothing, but its end is
    // announced all the same.
    if (theme && defendLoss) this.changed(theme, { rank, hurt: Math.max(theme.hurt, defendLoss) });
    this.notify('WARRIOR_UP_BOSS_FIGHT_FINISH');
  }

  private setExchangeResult({ templateId, num }: Answers[2215]) {
    this.answered('exchange', templateId);
    const template = GameConfig.getWarriorUpExchangeTemplate(templateId);
    const theme = themeOf(template?.type ?? 0);
    if (!theme || !template) return;
    const { exchangeInfo } = theme;
    // The answer tells how many were exchanged this time, not in all. With 2 noted and 3 more, the
    // entry becomes 5.
    this.changed(theme, { exchangeInfo: { ...exchangeInfo, [templateId]: (exchangeInfo[templateId] ?? 0) + num } });
    const { award } = template;
    // The template holds the award of one exchange: 10 pieces shown for three exchanges become 30.
    if (award) AwardResultView.alert({ awardList: AwardItem.generate([{ id: award.id, num: award.num * num }]) });
    this.notify('WARRIOR_UP_EXCHANGE_SUCC');
  }

  private setGiftBuy(record: ShopItemRecord) {
    const { templateId } = record;
    this.answered('buyGift', templateId);
    const template = GameConfig.getWarriorUpGiftTemplate(templateId);
    const theme = themeOf(template?.type ?? 0);
    if (!theme || !template) return;
    // The earlier record of the pack is replaced, so there is one per pack and the amount bought
    // isn't counted twice.
    this.changed(theme, { giftList: [...theme.giftList.filter((one) => one.templateId !== templateId), record] });
    const paid = GameConfig.getShopItemTemplate(template.shopId)?.otherAwards ?? [];
    // A pack that is sold as a shop item may have no awards of its own; those of the shop item are
    // shown then.
    AwardResultView.alert({ awardList: template.award.length ? template.award : paid });
  }

  private setSelectWarrior({ type, selectWarrior }: Answers[2252]) {
    this.answered('selectWarrior', type);
    const theme = themeOf(type);
    if (!theme) return;
    this.changed(theme, { starWarriorId: selectWarrior });
  }

  private setFreeAward(id: number) {
    this.answered('receiveStarGift', id);
    this.setStarGift(id, 'receiveFreeGift');
  }

  /**
   * The paid part comes without a request of this class, so nothing is closed here, unlike with
   * the free part.
   */
  private setPayAward(id: number) {
    this.setStarGift(id, 'receivePayGift');
  }

  /**
   * `field` chooses both the list that the id joins and the awards to show, so the two parts can
   * be taken independently of each other.
   */
  private setStarGift(id: number, field: 'receiveFreeGift' | 'receivePayGift') {
    const template = GameConfig.getWarriorUpStarGiftTemplate(id);
    const theme = themeOf(template?.type ?? 0);
    if (!theme || !template) return;
    this.changed(theme, { [field]: [...theme[field], id] });
    AwardResultView.alert({ awardList: field === 'receiveFreeGift' ? template.awards : template.payAwards });
  }

  private setClearBuyData({ type }: Answers[2253]) {
    const theme = themeOf(type);
    // With the lists of taken gifts the locked partner goes too, and the player can choose again.
    if (theme) this.changed(theme, { starWarriorId: 0, receiveFreeGift: [], receivePayGift: [] });
  }

  /**
   * Handed to CallLater and not done on the spot: callers come from notices, supplies and
   * `changed`, and the count goes through all themes.
   */
  checkFeatureTip(): void {
    CallLater.add(this, this.doCheckFeatureTip);
  }

  private doCheckFeatureTip() {
    for (const theme of themes()) {
      const feature = GameData.featureData.featureDic[theme.getTemplate()?.feature ?? 0];
      // A theme whose feature is closed keeps its last numbers and gets no new dot.
      if (!feature?.open) continue;
      const due = tipsOf(theme);
      // Compared before the new values are assigned, since afterwards both sides would be equal.
      // The order of keys can't mislead here, because JavaScript lists whole-number keys in
      // ascending order.
      const isSame = JSON.stringify(due) === JSON.stringify([theme.typeTipDic, theme.shopTabDic, theme.passRed]);
      [theme.typeTipDic, theme.shopTabDic, theme.passRed] = due;
      const entries = theme.getTemplate().typePosList.filter(({ type }) => theme.typeTipDic[type] > 0);
      // Counts the screens that have something due, not the things themselves. With 1 for summons,
      // 2 for logins and an award of the pass, the dot shows 3 and not 4.
      feature.setTipNum(entries.length + theme.passRed);
      // Announced just for a real difference, so that a count without news doesn't make the
      // screens draw again.
      if (!isSame) theme.update();
    }
  }
}

/**
 * Reads the state and changes nothing. The order of the three results has to stay that of the
 * assignment in `doCheckFeatureTip`.
 */
function tipsOf(theme: WarriorUpType): [kinds: Record<number, number>, tabs: Record<number, number>, pass: number] {
  const { profile, questsData, itemData } = GameData;
  const { templateId: id } = theme;
  const { countCd, freeCd, consume } = theme.getLotteryTemplate();
  const holds = ({ id: item, num }: Goods, times = 1) => itemData.checkItemIsEnough(item, num * times);
  // A draw that costs something raises the dot only if the player can pay for ten. A free one is
  // enough by itself.
  const canDraw = (freeCd > 0 && profile.getCd(freeCd).getValue() > 0) || (!!consume && holds(consume, TEN));
  const quests = [...questsData.getLimitDailyQuestsByType(id), ...questsData.getLimitUltimateQuestsByType(id)];
  // An exchange without a limit has a `limitNum` of 0 and is left out; it would otherwise keep the
  // dot on for as long as the player can pay. `holds` is wrapped in a function of its own, since
  // `every` would pass the index as `times` and so ask for 0 of the first cost.
  const exchanges = theme.exchangeList.filter(
    (one) =>
      one.showRed && one.limitNum > 0 && theme.getExchangeLeft(one) > 0 && one.consumeList.every((cost) => holds(cost)),
  );
  // A pack counts as free if it has neither a cost in goods nor a shop item that would be paid
  // for.
  const free = theme.warriorGiftList.filter((gift) => !gift.consume && !gift.shopId && theme.getGiftLeft(gift) > 0);
  const hurts = theme.getBossHurtAwardListByTypeAndDay().filter((award) => theme.getHurtState(award) === 'due');
  // Due as well while no partner is locked, because the player still has to choose one.
  const isStarDue = !theme.isStarLocked || theme.starGiftList.some((gift) => theme.getStarState(gift) === 'due');
  // Summons and stars give 0 or 1, the others a number. The boss adds 1 for the reminder until it
  // has been seen.
  const counts = {
    [SUMMON]: Number(canDraw && profile.getCd(countCd).getValue() > 0),
    [LOGIN]: theme.totalLoginAwardList.filter((award) => theme.getLoginState(award) === 'due').length,
    [QUESTS]: quests.filter((one) => one.isCompassable()).length,
    [BOSS]: hurts.length + Number(GameData.checkLocalTipTime(BOSS_TIP)),
    [SHOP]: exchanges.length + free.length,
    [STARS]: Number(isStarDue),
  };
  // Screens that are not running are dropped altogether; their missing entry counts as nothing
  // due. `Object.entries` gives the keys as text, hence the conversion.
  const running = Object.entries(counts).filter(([kind]) => theme.isRunning(Number(kind)));
  // The pass has no kind of its own and follows the quests: once they are over, it no longer
  // raises a dot.
  const isPassDue = theme.isRunning(QUESTS) && theme.passLevelList.some(({ level }) => theme.isPassDue(level));
  return [Object.fromEntries(running), { 1: exchanges.length, 2: free.length }, Number(isPassDue)];
}
