/*
 * Keeps the beast's part of the festival in step with the server, working on shared records in
 * GameData.festivalData. Its public methods send requests, queue checks or read the throws in
 * flight; the records change when a numbered answer reaches the handler registered for it. A
 * handler typically stores the answer, judges the awards again, publishes the record with update()
 * and then has the tip counts refreshed through CallLater. Throws go through one Volley, which
 * learns from the answer that a throw has landed. The activity's start resets the record and asks
 * for its data anew, and its stop empties it.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { Beast } from '@/model/meta/festival/Beast';
import type { FestivalMonsterRank } from '@/model/meta/festival/FestivalBeast';
import type { CollectionRecord } from '@/model/meta/festival/FestivalCollections';
import { FloorAward, TotalFloorAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { numbered } from '@/model/meta/numbered';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { Volley } from '@/model/service/common/item/Volley';
import { CallLater } from '@/utils/CallLater';
import { type CollectionSale, showCollected } from './FestivalCollectionService';
import { FestivalEventService, REMOTE } from './FestivalEventService';

/** What a throw has done, as its page shows it. */
export interface BeastHit {
  /** Above 1: a critical one. */
  rate: number;
  fireItemId: number;
  /** It has beaten a beast. */
  kill: boolean;
  /**
   * One entry for each item of the answer's hurtList, in the same order, so a single throw can
   * hold several.
   */
  hurts: number[];
  /** Null when there are none. */
  awards: AwardItem[] | null;
  /** The beast has fallen, or got up again. */
  changeWeak: boolean;
  /** How it is now. */
  weak: boolean;
}

/**
 * Merged into the interfaces of the core module, which is what types the handlers below by answer
 * number and the notices by name.
 */
declare module '@/core/mvc' {
  interface Answers {
    // What its trophies are exchanged for
    65415: CollectionRecord[];
    65416: CollectionSale;
    65417: { templateId: number; remind: boolean };
    /**
     * Null beasts are read as an empty list, and a floor or life left out as 0.
     */
    65801: { beasts: Beast[] | null; monsterFloor?: number; monsterHp?: number };
    65802: { list: ({ id: number } & Fields<FloorAward>)[]; receiveds: number[] | null; monsterFloor?: number };
    65803: { list: ({ id: number } & Fields<TotalFloorAward>)[]; receiveds: number[] | null; totalFloor?: number };
    // The firecrackers, and how the beast is
    65804: { items: number[] | null; weak?: boolean; comboCount?: number; comboRate?: number };
    /**
     * A field left out is read as 0 or false and overwrites the stored value; it does not mean
     * that the old value stays.
     */
    65805: {
      comboCount?: number;
      monsterFloor?: number;
      monsterHp?: number;
      comboRate?: number;
      rate?: number;
      kill?: boolean;
      hurtList: { hurt: number; killAwards?: Goods[] | null }[] | null;
      fireItemId: number;
      changeWeak?: boolean; // whether it has fallen, or got up again
    };
    65806: number[]; // awards of the player's own beasts that were taken
    65807: { receiveds: number[]; totalFloor: number }; // awards of all players' beasts that were taken
    65808: FestivalMonsterRank[] | null;
  }
  interface Notifications {
    FESTIVAL_MONSTER_GET_TEMPLATE: undefined;
    FESTIVAL_MONSTER_ATT_SUCC: BeastHit;
    FESTIVAL_MONSTER_RECEIVE_TOTAL: undefined;
    FESTIVAL_MONSTER_GET_RANK_SUCC: undefined;
  }
}

/** The beast of the festival. */
export class FestivalBeastService extends FestivalEventService {
  /**
   * Each throw() has to be met by a land() with the same item id in setAttSucc, or left() and
   * isFlying would go on counting a throw that is over.
   */
  private readonly throws = new Volley(this, REMOTE, 'attMoster');

  override onRegister() {
    super.onRegister();
    this.onRpc(65415, this.setMonsterExchangeData);
    this.onRpc(65416, this.setMonsterExchangeBuySucc);
    this.onRpc(65417, this.setMonsterExchangeRemind);
    this.onRpc(65801, this.setMonsterTemplateList);
    this.onRpc(65802, this.setMonsterStageAwardData);
    this.onRpc(65803, this.setMonsterTotalAwardData);
    this.onRpc(65804, this.setMonsterAttData);
    this.onRpc(65805, this.setAttSucc);
    this.onRpc(65806, this.setReceiveMonsterStageAward);
    this.onRpc(65807, this.setReceiveMonsterTotalAward);
    this.onRpc(65808, this.setMonsterRankList);
    this.onActivity(ActivityId.FESTIVAL_BEAST, { start: this.resetMonsterData, stop: this.finishMonster });
  }

  private get beast() {
    return GameData.festivalData.beast;
  }

  /**
   * Asks for neither the templates nor the ranks. The check at the end counts from what is already
   * stored, and the answers count again as they arrive.
   */
  protected renew(): void {
    this.getMonsterExchangeData();
    this.getMonsterStageAwardData();
    this.getMonsterTotalAwards();
    this.getMonsterAttData();
    this.checkMonster();
  }

  /**
   * The bag decides whether there is a firecracker to throw and whether an exchange is due. The
   * award for all players' beasts does not depend on it and is not checked here.
   */
  protected override onGoodsChange(): void {
    this.checkMonsterAtt();
    this.checkMonsterExchange();
  }

  getMonsterTemplateList(): void {
    this.rpc(REMOTE, 'getMonsterTemplateList');
  }

  getMonsterStageAwardData(): void {
    this.rpc(REMOTE, 'getMonsterStageAwardData');
  }

  getMonsterTotalAwards(): void {
    this.rpc(REMOTE, 'getMonsterTotalAwards');
  }

  getMonsterAttData(): void {
    this.rpc(REMOTE, 'getMonsterAttData');
  }

  getMonsterRank(): void {
    this.rpc(REMOTE, 'getMonsterRank');
  }

  /** Throws a firecracker. */
  attMoster(itemId: number): void {
    this.throws.throw(itemId);
  }

  /** Whether there is one more of it than those that are on their way. */
  hasBanger(itemId: number): boolean {
    // With two in the bag and one in flight this is 1, so another throw is possible; with both in
    // flight it is 0.
    return this.throws.left(itemId) > 0;
  }

  isThrowing(): boolean {
    return this.throws.isFlying;
  }

  receiveMonsterStageAward({ id, available }: FloorAward): void {
    // The request is keyed by the award's id, and its answer settles it under the same id, so
    // different awards can be asked for side by side.
    if (available) this.rpcOnce(REMOTE, 'receiveMonsterStageAward', [id]);
  }

  /** Takes all that wait. */
  receiveMonsterTotalAward(): void {
    this.rpcOnce(REMOTE, 'receiveMonsterTotalAward');
  }

  checkMonster(): void {
    this.checkMonsterAtt();
    this.checkMonsterTotalAwardTip();
  }

  checkMonsterAtt(): void {
    // Only queued here: the tip count has not changed yet when this returns.
    CallLater.add(this, this.doCheckMonsterAtt);
  }

  checkMonsterTotalAwardTip(): void {
    CallLater.add(this, this.doCheckMonsterTotalAwardTip);
  }

  /** A run has begun. */
  private resetMonsterData(): void {
    const { beast } = this;
    const [first] = beast.monsterTemplateList;
    // Life starts at that of the first template, or at 0 while none is known. In that case the
    // templates are asked for, and their answer brings floor and life with it.
    Object.assign(beast, { monsterFloor: 0, monsterHp: first?.hp ?? 0 });
    if (!first) this.getMonsterTemplateList();
    // Ends with update(), which also publishes the floor and life set above, so it has to come
    // after them.
    this.forgetMonster();
    this.getMonsterStageAwardData();
    this.getMonsterExchangeData();
    this.getMonsterAttData();
    this.getMonsterTotalAwards();
  }

  /** A run is over. */
  private finishMonster(): void {
    // The dictionaries are replaced together with their lists, because the handlers look awards up
    // there by id and entries of the old run would otherwise still be found.
    Object.assign(this.beast, {
      monsterFloor: 0,
      monsterHp: 0,
      monsterTotalFloor: 0,
      monsterTemplateList: [],
      monsterRankList: null,
      monsterStageAwardList: [],
      monsterStageAwardDic: {},
      monsterTotalAwardList: [],
      monsterTotalAwardDic: {},
    });
    GameData.festivalData.trophies.setCollections([]);
    this.forgetMonster();
  }

  /**
   * Shared by start and stop. It clears received awards, weakness and combo but not the award
   * lists, and it publishes the record, so callers set their own fields first.
   */
  private forgetMonster() {
    const { beast } = this;
    Object.assign(beast, {
      monsterStageReceived: [],
      monsterTotalAwards: [],
      monsterWeak: false,
      monsterWeakComboCount: 0,
      monsterComboRate: 0,
    });
    beast.update();
  }

  /**
   * Sets 0, 1 or 2: one if at least one stage award waits and one if at least one kind of
   * firecracker is in the bag. Three awards due and no firecracker give 1.
   */
  private doCheckMonsterAtt() {
    const { activityData, featureData, itemData } = GameData;
    // The activity may have ended between the queueing and this run; the count is then left as it
    // is.
    if (!activityData.isActivityRunning(ActivityId.FESTIVAL_BEAST)) return;
    const { monsterStageAwardList, monsterAttItems } = this.beast;
    const hasAward = monsterStageAwardList.some(({ available }) => available);
    // Reads the bag alone, unlike hasBanger(), so a firecracker in flight still counts until the
    // bag changes.
    const hasBanger = monsterAttItems.some((id) => itemData.getItemNum(id) > 0);
    featureData.getFeature(FeatureId.FESTIVAL_BEAST).setTipNum(Number(hasAward) + Number(hasBanger));
  }

  private doCheckMonsterTotalAwardTip() {
    const { activityData, featureData } = GameData;
    if (!activityData.isActivityRunning(ActivityId.FESTIVAL_BEAST)) return;
    const hasAward = this.beast.monsterTotalAwardList.some(({ available }) => available);
    featureData.getFeature(FeatureId.BEAST_RANKS).setTipNum(Number(hasAward));
  }

  /**
   * Has to run after a change of the floor, the received ids or the list itself, and before
   * update(), so that whoever reads the published record finds flags that match it.
   */
  private judgeStageAwards() {
    const { monsterStageAwardList, monsterFloor, monsterStageReceived } = this.beast;
    for (const award of monsterStageAwardList) award.judge(monsterFloor, monsterStageReceived);
  }

  private judgeTotalAwards() {
    const { monsterTotalAwardList, monsterTotalFloor, monsterTotalAwards } = this.beast;
    for (const award of monsterTotalAwardList) award.judge(monsterTotalFloor, monsterTotalAwards);
  }

  /**
   * The answer carries the floor as well as the templates, which is why the stage awards are
   * judged again here.
   */
  private setMonsterTemplateList({ beasts, monsterFloor = 0, monsterHp = 0 }: Answers[65801]) {
    const { beast } = this;
    Object.assign(beast, { monsterTemplateList: beasts ?? [], monsterFloor, monsterHp });
    this.judgeStageAwards();
    beast.update();
    this.notify('FESTIVAL_MONSTER_GET_TEMPLATE');
    this.checkMonster();
  }

  private setMonsterStageAwardData({ list, receiveds, monsterFloor = 0 }: Answers[65802]) {
    const { beast } = this;
    // The dictionary passed in is the one in which setReceiveMonsterStageAward later finds an
    // award by its id.
    beast.monsterStageAwardList = refill(beast.monsterStageAwardDic, list, 'id', () => new FloorAward());
    Object.assign(beast, { monsterStageReceived: receiveds ?? [], monsterFloor });
    this.judgeStageAwards();
    beast.update();
    this.checkMonsterAtt();
  }

  /**
   * Works like the stage awards, but judges against the floor reached by all players together,
   * which is stored apart from the player's own.
   */
  private setMonsterTotalAwardData({ list, receiveds, totalFloor = 0 }: Answers[65803]) {
    const { beast } = this;
    beast.monsterTotalAwardList = refill(beast.monsterTotalAwardDic, list, 'id', () => new TotalFloorAward());
    Object.assign(beast, { monsterTotalAwards: receiveds ?? [], monsterTotalFloor: totalFloor });
    this.judgeTotalAwards();
    beast.update();
    this.checkMonsterTotalAwardTip();
  }

  /**
   * States outright whether the beast is weak, whereas the answer to a throw only tells whether
   * that has changed.
   */
  private setMonsterAttData({ items, weak = false, comboCount = 0, comboRate = 0 }: Answers[65804]) {
    const { beast } = this;
    Object.assign(beast, {
      monsterAttItems: items ?? [],
      monsterWeak: weak,
      monsterWeakComboCount: comboCount,
      monsterComboRate: comboRate,
    });
    beast.update();
    this.checkMonsterAtt();
  }

  private setAttSucc(answer: Answers[65805]) {
    const { beast } = this;
    const { fireItemId, rate = 0, kill = false, changeWeak = false } = answer;
    const hurtList = answer.hurtList ?? [];
    // Flips the stored state when changeWeak is set and keeps it otherwise: standing with a change
    // gives weak, weak with a change gives standing. It must be read before the record is
    // overwritten below.
    const weak = beast.monsterWeak !== changeWeak;
    this.throws.land(fireItemId);
    Object.assign(beast, {
      monsterFloor: answer.monsterFloor ?? 0,
      monsterHp: answer.monsterHp ?? 0,
      monsterWeak: weak,
      monsterWeakComboCount: answer.comboCount ?? 0,
      monsterComboRate: answer.comboRate ?? 0,
    });
    this.judgeStageAwards();
    beast.update();
    // The awards of the beasts beaten by this throw are joined into one list; when that is empty,
    // the notice carries null.
    const awards = hurtList.flatMap(({ killAwards }) => AwardItem.generate(killAwards));
    // Raised after the record is stored and published, so a listener that reads the record finds
    // the new floor, life and weakness.
    this.notify('FESTIVAL_MONSTER_ATT_SUCC', {
      rate,
      fireItemId,
      kill,
      changeWeak,
      weak,
      hurts: hurtList.map(({ hurt }) => hurt),
      awards: awards.length ? awards : null,
    });
    this.checkMonster();
  }

  private setReceiveMonsterStageAward(ids: number[]) {
    const { beast } = this;
    // The requests went out one per id, so each is settled by its own id.
    for (const id of ids) this.answered('receiveMonsterStageAward', id);
    // The answer names only the awards just taken, so they are added: [1] and an answer of [2]
    // give [1, 2]. Judging has to follow, or the award would stay available.
    beast.monsterStageReceived = [...beast.monsterStageReceived, ...ids];
    this.judgeStageAwards();
    beast.update();
    // An id that is not in the dictionary adds nothing, and without any award no view opens.
    const awards = ids.flatMap((id) => beast.monsterStageAwardDic[id]?.awards ?? []);
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkMonsterAtt();
  }

  private setReceiveMonsterTotalAward({ receiveds, totalFloor }: Answers[65807]) {
    const { beast } = this;
    // Settled without an id, because the request takes all waiting awards and was sent without
    // one.
    this.answered('receiveMonsterTotalAward');
    beast.monsterTotalAwards = [...beast.monsterTotalAwards, ...receiveds];
    beast.monsterTotalFloor = totalFloor;
    this.judgeTotalAwards();
    beast.update();
    // Only the first award of each entry is shown, unlike the stage awards, which are shown in
    // full.
    const awards = receiveds.flatMap((id) => beast.monsterTotalAwardDic[id]?.awards.slice(0, 1) ?? []);
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.notify('FESTIVAL_MONSTER_RECEIVE_TOTAL');
    this.checkMonsterTotalAwardTip();
  }

  /**
   * Asks for no tip check, since none of the counts depends on the ranking.
   */
  private setMonsterRankList(ranks: Answers[65808]) {
    const { beast } = this;
    beast.monsterRankList = numbered(ranks, 'monsterFloor');
    beast.update();
    this.notify('FESTIVAL_MONSTER_GET_RANK_SUCC');
  }

  getMonsterExchangeData(): void {
    this.rpc(REMOTE, 'getMonsterExchangeData');
  }

  monsterExchange(templateId: number): void {
    this.rpcOnce(REMOTE, 'monsterExchange', [templateId]);
  }

  remindMonsterExchange(templateId: number, remind: boolean): void {
    // The value is part of the request, and setMonsterExchangeRemind compares both template and
    // value to find the wish that an answer belongs to.
    this.rpcLast(REMOTE, 'remindMonsterExchange', [templateId, remind]);
  }

  checkMonsterExchange(): void {
    CallLater.add(this, this.doCheckMonsterExchange);
  }

  private doCheckMonsterExchange() {
    const { activityData, featureData, festivalData } = GameData;
    if (!activityData.isActivityRunning(ActivityId.FESTIVAL_BEAST)) return;
    // The unary plus turns the flag into 0 or 1, so several exchanges that are due still count as
    // one.
    featureData.getFeature(FeatureId.BEAST_EXCHANGE).setTipNum(+festivalData.trophies.isDue);
  }

  private setMonsterExchangeData(list: CollectionRecord[]) {
    GameData.festivalData.trophies.setCollections(list);
    this.checkMonsterExchange();
  }

  private setMonsterExchangeBuySucc(sale: CollectionSale) {
    // The template id matches the one sent by monsterExchange, so exchanges of other templates
    // stay pending.
    this.answered('monsterExchange', sale.templateId);
    showCollected(GameData.festivalData.trophies, sale);
    this.checkMonsterExchange();
  }

  private setMonsterExchangeRemind({ templateId, remind }: Answers[65417]) {
    const { trophies } = GameData.festivalData;
    // The value is compared too: an answer that says on does not match a wish to switch the same
    // template off.
    this.answeredWish('remindMonsterExchange', ([id, on]) => id === templateId && on === remind, templateId);
    const entry = trophies.map[templateId];
    // A template that is not in the map is passed over, but the collection is still published and
    // checked.
    if (entry) entry.remind = remind;
    trophies.update();
    this.checkMonsterExchange();
  }
}
