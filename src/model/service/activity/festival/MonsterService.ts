/*
 * Runs the raid of the beasts for the player: attacks, stage awards, the token exchange, packs and
 * quests. Requests go to one remote object, and the numbered answers write into the shared monster
 * data of the profile. After a change of level or taken awards the stage awards are judged again,
 * before the data updates and the dots are checked. Tip checks are put off through CallLater and
 * do nothing while the activity is not running.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import type { MonsterQuestsGroup } from '@/model/meta/activity/MonsterData';
import type { Beast } from '@/model/meta/festival/Beast';
import { FestivalExchange } from '@/model/meta/festival/FestivalExchange';
import { FloorAward } from '@/model/meta/festival/GoalAward';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { refill } from '@/model/meta/refill';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import type { Fields } from '@/model/meta/Updater';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

const REMOTE = 'monsterRO';
/** What the beasts are attacked with, and what they leave behind. */
export const [MONSTER_CHARM, MONSTER_TOKEN] = [34000012, 34000013];
/** The packs are a part of the shop for money. */
const [SHOP, PACKS] = [1, 161];

/** What an attack has done. */
export interface MonsterHit {
  /** Above 1: a critical one. */
  rate: number;
  hurt: number;
  kill: boolean;
  /** Null when there are none. */
  awards: AwardItem[] | null;
  /** How many were thrown. */
  count: number;
}

declare module '@/core/mvc' {
  interface Answers {
    43101: null; // the packs have changed
    43102: ({ templateId: number } & Fields<FestivalExchange>)[];
    43103: { templateId: number; count: number };
    43104: { templateId: number; awards: Goods[] };
    43105: Goods[]; // what the exchange has brought
    /**
     * Fields that are left out have a meaning: setAttSucc reads a missing level, health, rate or
     * hurt as 0 and a missing kill as false.
     */
    43106: {
      monsterLevel?: number;
      monsterHp?: number;
      rate?: number;
      hurt?: number;
      kill?: boolean;
      killAwards?: Goods[];
      count: number;
    };
    43107: number[] | null; // awards that were taken
    43108: { list: ({ id: number } & Fields<FloorAward>)[]; receiveds?: number[]; monsterLevel?: number };
    43109: { beasts?: Beast[]; monsterLevel?: number; monsterHp?: number };
    43110: MonsterQuestsGroup[];
  }
  interface Notifications {
    MONSTER_ATT_SUCC: MonsterHit;
    MONSTER_REFRESH_QUESTS_TIP: undefined;
  }
}

/** The beasts that raid the player's server, one behind the other. */
export class MonsterService extends Service {
  override onRegister() {
    super.onRegister();
    // The answer carries no data. It only tells that the free packs have to be counted again.
    this.onRpc(43101, this.checkMonsterGift);
    this.onRpc(43102, this.setMonsterExchangeData);
    this.onRpc(43103, this.setExchangeSucc);
    this.onRpc(43104, this.setMonsterGiftReceive);
    this.onRpc(43105, this.showExchangeAward);
    this.onRpc(43106, this.setAttSucc);
    this.onRpc(43107, this.setReceiveStageAward);
    this.onRpc(43108, this.setMonsterStageAwardData);
    this.onRpc(43109, this.setMonsterTemplateList);
    this.onRpc(43110, this.setQuestsList);
    this.onNotify('MONSTER_QUESTS_UPDATE', this.checkMonsterQuests);
    this.onActivity(ActivityId.MONSTER, { start: this.onActivityStart });
    // The notification tells of other activities too, so the id is compared before the data is
    // dropped.
    this.onNotify('ACTIVITY_STOP', ({ data: { id } }) => id === ActivityId.MONSTER && this.resetMonsterData());
  }

  override onInitialize() {
    super.onInitialize();
    this.getMonsterExchangeData();
    this.getMonsterStageAwardData();
    this.getQuestsList();
    this.checkMonsterGift();
    DateUtil.onDaily(this, this.checkMonsterGift);
    this.checkMonsterStageAward();
    // Charms count on the attack page and tokens on the exchange page, so each item calls the
    // check of its own page when it changes.
    for (const [item, check] of this.getWatched()) item?.onUpdate(this, check);
  }

  getMonsterTemplateList(): void {
    this.rpc(REMOTE, 'getMonsterTemplateList');
  }

  getMonsterStageAwardData(): void {
    this.rpc(REMOTE, 'getMonsterStageAwardData');
  }

  getMonsterExchangeData(): void {
    this.rpc(REMOTE, 'getMonsterExchangeData');
  }

  getQuestsList(): void {
    this.rpc(REMOTE, 'getQuestsList');
  }

  /** With one charm or ten. */
  attMonster(count: number): void {
    // Too few charms stop the throw before a request is made. The null stands where a key would go
    // and fits the bare answered call in setAttSucc, which has only the request name.
    if (GameUtil.checkItem(MONSTER_CHARM, count, true, true)) this.rpcOnce(REMOTE, 'attMonster', [count], null);
  }

  receiveStageAward({ id, available }: FloorAward): void {
    // Relies on the last judgement of the award, so available must be up to date with the level
    // and the taken ids.
    if (available) this.rpcOnce(REMOTE, 'receiveStageAward', [id]);
  }

  monsterExchange(templateId: number): void {
    this.rpcOnce(REMOTE, 'monsterExchange', [templateId]);
  }

  buyMonsterGift({ templateId }: ShopItem): void {
    this.rpcOnce(REMOTE, 'buyMonsterGift', [templateId]);
  }

  /** What the shop shows this player today. */
  getGiftList(): ShopItem[] {
    const { vip, level, openDay } = GameData.profile.activityData.today;
    // A shop that is not there yet gives an empty list, so callers can loop without asking.
    return GameData.shopData.getShop(SHOP)?.getShowItemListBySubType(vip, level, openDay, PACKS) ?? [];
  }

  checkMonsterStageAward(): void {
    CallLater.add(this, this.doCheckMonsterStageAward);
  }

  checkMonsterExchange(): void {
    CallLater.add(this, this.doCheckMonsterExchange);
  }

  checkMonsterGift(): void {
    CallLater.add(this, this.doCheckMonsterGift);
  }

  checkMonsterQuests(): void {
    CallLater.add(this, this.doCheckMonsterQuests);
  }

  private get data() {
    return GameData.profile.activityData.monsterData;
  }

  private get isOn(): boolean {
    return GameData.activityData.isActivityRunning(ActivityId.MONSTER);
  }

  private getWatched() {
    const { itemData } = GameData;
    return [
      [itemData.getDefaultItem(MONSTER_CHARM), this.checkMonsterStageAward],
      [itemData.getDefaultItem(MONSTER_TOKEN), this.checkMonsterExchange],
    ] as const;
  }

  private onActivityStart() {
    const { data } = this;
    const [first] = data.monsterTemplateList;
    // A new run starts at level 0 with the first beast at full health. If the beasts are not
    // known, health is 0 until the list asked for below arrives and sets both values.
    Object.assign(data, { monsterLevel: 0, monsterHp: first?.hp ?? 0, monsterStageReceived: [] });
    if (!first) this.getMonsterTemplateList();
    data.update();
    this.getMonsterStageAwardData();
    this.getMonsterExchangeData();
    this.getQuestsList();
    this.checkMonsterGift();
  }

  private resetMonsterData() {
    // If the activity is running when the stop is handled, its data belongs to that run and must
    // stay.
    if (this.isOn) return;
    this.data.dropData();
    this.data.update();
  }

  /**
   * Weighs each award against the level and the ids already taken. It has to follow a change to
   * either, or the awards would keep an old available flag.
   */
  private judgeStageAwards() {
    const { stageAwardList, monsterLevel, monsterStageReceived } = this.data;
    for (const award of stageAwardList) award.judge(monsterLevel, monsterStageReceived);
  }

  private doCheckMonsterStageAward() {
    if (!this.isOn) return;
    const hasAward = this.data.stageAwardList.some(({ available }) => available);
    const hasCharm = GameData.itemData.getItemNum(MONSTER_CHARM) > 0;
    // The two reasons add up: an award to take and a charm in the bag give 2, charms alone give 1.
    // The number of charms does not matter.
    GameData.featureData.getFeature(FeatureId.MONSTER_ATTACK).setTipNum(Number(hasAward) + Number(hasCharm));
  }

  private doCheckMonsterExchange() {
    if (!this.isOn) return;
    const hasTip = this.data.exchangeList.some((exchange) => exchange.hasTip());
    GameData.featureData.getFeature(FeatureId.MONSTER_EXCHANGE).setTipNum(Number(hasTip));
  }

  private doCheckMonsterGift() {
    if (!this.isOn) return;
    let count = 0;
    for (const gift of this.getGiftList()) {
      const template = gift.getTemplate();
      // A pack is free when it has neither a price in money nor an item to pay with. With a limit
      // of 1 it counts at 0 bought and no longer at 1.
      const isFree = !template.getPayItemTemplate() && !template.consumeItem;
      if (isFree && gift.realBought < template.limitBuy) count++;
      GameData.featureData.getFeature(template.getFeatureId()).setTipNum(count);
    }
    GameData.shopData.getShop(SHOP)?.update();
  }

  private doCheckMonsterQuests() {
    if (!this.isOn) return;
    const due = this.data.monsterQuestsList.filter((quests) => quests.isCompassable());
    // Shows how many of the listed quests are ready, unlike the exchange dot, which stops at 1.
    GameData.featureData.getFeature(FeatureId.MONSTER_QUESTS).setTipNum(due.length);
    this.notify('MONSTER_REFRESH_QUESTS_TIP');
  }

  private setMonsterTemplateList({ beasts = [], monsterLevel = 0, monsterHp = 0 }: Answers[43109]) {
    // An answer without beasts empties the list, and a missing level or health becomes 0, so
    // nothing of an earlier state is left.
    Object.assign(this.data, { monsterTemplateList: beasts, monsterLevel, monsterHp });
    this.judgeStageAwards();
    this.data.update();
    this.checkMonsterStageAward();
  }

  private setMonsterStageAwardData({ list, receiveds = [], monsterLevel = 0 }: Answers[43108]) {
    const { data } = this;
    data.stageAwardList = refill(data.stageAwardDic, list, 'id', () => new FloorAward());
    // The ids and the level must be in place before the judgement, since the awards just refilled
    // are measured by them.
    Object.assign(data, { monsterStageReceived: receiveds, monsterLevel });
    this.judgeStageAwards();
    data.update();
    this.checkMonsterStageAward();
  }

  private setAttSucc({ monsterLevel = 0, monsterHp = 0, killAwards, ...hit }: Answers[43106]) {
    this.answered('attMonster');
    Object.assign(this.data, { monsterLevel, monsterHp });
    this.judgeStageAwards();
    this.data.update();
    const awards = AwardItem.generate(killAwards);
    // The zeros stand before the spread, so values from the server win. An answer of hurt 50 and
    // count 10 without awards gives rate 0, hurt 50, kill false, count 10 and awards null.
    this.notify('MONSTER_ATT_SUCC', { rate: 0, hurt: 0, kill: false, ...hit, awards: awards.length ? awards : null });
    this.checkMonsterStageAward();
  }

  private setReceiveStageAward(ids: number[] | null) {
    const { data } = this;
    this.answered('receiveStageAward');
    // The new ids join those already taken, and null adds none. The judgement that follows needs
    // the full list.
    data.monsterStageReceived = [...data.monsterStageReceived, ...(ids ?? [])];
    this.judgeStageAwards();
    data.update();
    // Only the first award of each stage is shown, and an id that is not in the map adds nothing.
    // Two known stages with three awards each give two entries.
    const awards = (ids ?? []).flatMap((id) => data.stageAwardDic[id]?.awards.slice(0, 1) ?? []);
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkMonsterStageAward();
  }

  private setMonsterExchangeData(list: Answers[43102]) {
    const { data } = this;
    data.exchangeList = refill(data.exchangeDic, list, 'templateId', () => new FestivalExchange());
    data.update();
    this.notify('MONSTER_GET_EXCHANGE_DATA_SUCC');
    this.checkMonsterExchange();
  }

  private setExchangeSucc({ templateId, count }: Answers[43103]) {
    const exchange = this.data.exchangeDic[templateId];
    // An exchange that is not in the map is passed over, but the data still updates and the dot is
    // checked.
    if (exchange) {
      exchange.count = count;
      exchange.update();
    }
    this.data.update();
    this.checkMonsterExchange();
  }

  /** It follows the count. Until it covers the ware, a finger that taps on would buy another one. */
  private showExchangeAward(awards: Goods[]) {
    this.answered('monsterExchange');
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private setMonsterGiftReceive({ templateId, awards }: Answers[43104]) {
    // The answer names its pack, so the request is closed for this template id and not for the
    // purchase of another pack.
    this.answered('buyMonsterGift', templateId);
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkMonsterGift();
  }

  private setQuestsList(groups: MonsterQuestsGroup[] = []) {
    // The groups are replaced as a whole. The tip check reads monsterQuestsList, so it is asked
    // for after the new groups are stored.
    this.data.monsterQuestsGroupList = groups;
    this.data.update();
    this.checkMonsterQuests();
  }
}
