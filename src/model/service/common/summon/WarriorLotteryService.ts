import { WarriorLotteryInfoTemplate } from '@/conf/summon/WarriorLotteryInfoTemplate';
import type { Notice } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import type { Activity } from '@/model/meta/activity/Activity';
import { GameData } from '@/model/meta/GameData';
import type { ShopItemRecord } from '@/model/meta/shop/ShopItem';
import { CARRY_SWORD } from '@/model/meta/summon/CarrySword';
import type { LimitLotteryGift } from '@/model/meta/summon/LimitLotteryGift';
import {
  CARRY_FEATURE,
  COMMON_FEATURE,
  MEET_FEATURE,
  NEW_FEATURE,
  RELATION_FEATURE,
} from '@/model/meta/summon/summonFeatures';
import {
  COMMON_POOL,
  FREE_DRAWS,
  LIMIT_POOL,
  MEET_POOL,
  NEW_POOL,
  RELATION_POOL,
  type WarriorLottery,
} from '@/model/meta/summon/WarriorLottery';
import { TEN } from '@/model/meta/summon/WarriorLotteryResultContext';
import type { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { LotteryBoxes, PROPS } from './LotteryBoxes';
import { LIMIT_ACTIVITY, LIMIT_FEATURE, poolOf, REMOTE } from './LotteryDraws';

const RELATION_JADE = 10100021;

declare module '@/core/mvc' {
  interface Answers {
    2262: ShopItemRecord; // the pack of the limited pool that was bought
    2263: ShopItemRecord[];
    23001: number; // the milestone of the carry sword that was taken
    23002: number; // what was paid during its run
    23003: number; // how many cards were drawn during it
  }
  interface Notifications {
    CARRY_SWORD_TIP_REFRESH: undefined;
    CARRY_SWORD_UPDATE: undefined;
    LOTTERY_CARRY_TIP_REFRESH: undefined;
  }
}

/** Summoning heroes. Here are its two activities, the carry sword and the limited pool's packs, and all its red dots. */
export class WarriorLotteryService extends LotteryBoxes {
  override onRegister() {
    super.onRegister();
    this.onRpc(2262, this.setGiftBuy);
    this.onRpc(2263, this.setLimitGiftList);
    this.onRpc(23001, this.setCarrySwordAward);
    this.onRpc(23002, this.updateCarrySwordRecharge);
    this.onRpc(23003, this.updateCarrySwordCount);
    this.onNotify('ACTIVITY_START', this.onActivityStart);
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('ACTIVITY_UPDATE', this.onActivityUpdate);
  }

  override onInitialize() {
    super.onInitialize();
    for (const [data, check] of this.getWatched()) data.onUpdate(this, check);
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkTips);
    this.getLimitGiftList();
    DateUtil.onDaily(this, this.checkTips);
    DateUtil.onWeek(this, this.checkLimitLottery);
    this.carrySwordChanged();
    this.checkTips();
    this.checkThousandLottery();
  }

  override onUninitialize() {
    super.onUninitialize();
    for (const [data, check] of this.getWatched()) data.offUpdate(this, check);
    GameData.featureData.off('FEATURE_UPDATE', this, this.checkTips);
    DateUtil.offDaily(this, this.checkTips);
    DateUtil.offWeek(this, this.checkLimitLottery);
  }

  private getWatched(): [data: Updater, check: () => void][] {
    const { itemData, profile } = GameData;
    return [
      [itemData.getItemPack(PROPS), this.checkBag],
      [itemData.getDefaultItem(RELATION_JADE), this.checkWarriorRelationLottery],
      [profile.getCd(FREE_DRAWS), this.checkWarriorCommonLottery],
    ];
  }

  private onActivityStart({ data: activity }: Notice<'ACTIVITY_START'>) {
    if (activity.id === CARRY_SWORD) this.resetCarrySwordAward();
    if (activity.id !== LIMIT_ACTIVITY) return;
    this.initLimitGift(activity);
    this.updateLimitGift(activity);
  }

  /** The news of a stop may come when the next run is on. */
  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    if (activity.id === CARRY_SWORD && !activity.isRunning()) this.resetCarrySwordAward();
    if (activity.id !== LIMIT_ACTIVITY) return;
    this.initLimitGift(activity);
    this.getLimitGiftList();
  }

  /** Each stage has milestones of its own. */
  private onActivityUpdate({ data: activity }: Notice<'ACTIVITY_UPDATE'>) {
    if (activity.id === CARRY_SWORD) this.carrySwordChanged();
  }

  receiveCarrySwordAward(templateId: number): void {
    const milestone = GameData.profile.simpleData
      .getCarrySwordListByStage()
      .find((one) => one.templateId === templateId);
    if (milestone?.available) this.rpcOnce('openActivityRO', 'receiveCarrySwordAward', [templateId]);
  }

  private setCarrySwordAward(templateId: number) {
    this.answered('receiveCarrySwordAward', templateId);
    const { simpleData } = GameData.profile;
    if (simpleData.carrySwordReceiveds.includes(templateId)) return;
    simpleData.carrySwordReceiveds = [...simpleData.carrySwordReceiveds, templateId];
    this.checkCarrySwordTip();
    this.notify('CARRY_SWORD_TIP_REFRESH');
    simpleData.update();
  }

  private updateCarrySwordRecharge(money: number) {
    GameData.profile.simpleData.carrySwordRecharge = money;
    this.carrySwordChanged();
  }

  private updateCarrySwordCount(count: number) {
    GameData.profile.simpleData.lotteryCardCount = count;
    this.carrySwordChanged();
  }

  private resetCarrySwordAward() {
    GameData.profile.simpleData.setData({ carrySwordReceiveds: [], carrySwordRecharge: 0, lotteryCardCount: 0 });
    this.carrySwordChanged();
    this.notify('LOTTERY_CARRY_TIP_REFRESH');
  }

  private carrySwordChanged() {
    GameData.profile.simpleData.setCarrySwordList();
    this.checkCarrySwordTip();
    this.notify('CARRY_SWORD_UPDATE');
  }

  /** One that is free or costs goods. Those for money are paid like any other. */
  buyGift({ templateId }: LimitLotteryGift): void {
    this.rpcOnce(REMOTE, 'buyGift', [templateId]);
  }

  getLimitGiftList(): void {
    const activity = GameData.activityData.getActivity(LIMIT_ACTIVITY);
    if (!activity?.isRunning()) return;
    setLimitAwards(activity);
    poolOf(LIMIT_POOL).initGiftList();
    this.rpc(REMOTE, 'getLimitGiftList');
  }

  private initLimitGift(activity: Activity) {
    if (!activity.isRunning()) return;
    setLimitAwards(activity);
    poolOf(LIMIT_POOL).setData({ limitGiftList: [], limitGiftMap: {} });
  }

  private updateLimitGift(activity: Activity) {
    if (!activity.isRunning()) return;
    const pool = poolOf(LIMIT_POOL);
    pool.initGiftList();
    const refreshTime = DateUtil.now();
    this.setLimitGiftList(pool.limitGiftList.map(({ templateId }) => ({ templateId, bought: 0, refreshTime })));
  }

  private setGiftBuy(record: ShopItemRecord) {
    this.answered('buyGift', record.templateId);
    const gift = poolOf(LIMIT_POOL).getLimitGiftByTemplate(record.templateId);
    if (!gift) return;
    this.setGifts([record]);
    const { award } = gift.getTemplate();
    AwardResultView.alert({ awardList: award.length ? award : (gift.getShopItemTemplate()?.otherAwards ?? []) });
  }

  private setLimitGiftList(records: ShopItemRecord[]) {
    if (GameData.activityData.isActivityRunning(LIMIT_ACTIVITY)) this.setGifts(records);
  }

  private setGifts(records: ShopItemRecord[] = []) {
    const pool = poolOf(LIMIT_POOL);
    for (const record of records) {
      const gift = pool.getLimitGiftByTemplate(record.templateId);
      gift?.setData({ bought: 0, ...record });
      gift?.update();
    }
    checkLimitGiftTip(pool);
    pool.update();
    this.checkLimitLottery();
  }

  checkWarriorCommonLottery(): void {
    GameUtil.addCallLater(this, this.doCheckWarriorCommonLottery);
  }

  checkWarriorRelationLottery(): void {
    GameUtil.addCallLater(this, this.doCheckWarriorRelationLottery);
  }

  checkMeetLottery(): void {
    GameUtil.addCallLater(this, this.doCheckMeetLottery);
  }

  checkLimitLottery(): void {
    GameUtil.addCallLater(this, this.doCheckLimitLottery);
  }

  checkCarrySwordTip(): void {
    GameUtil.addCallLater(this, this.doCheckCarrySwordTip);
  }

  private checkBag() {
    GameUtil.addCallLater(this, this.doCheckWarriorNewLottery);
    GameUtil.addCallLater(this, this.checkBoxesLeft);
    this.checkWarriorCommonLottery();
    this.checkMeetLottery();
    this.checkLimitLottery();
  }

  private checkTips() {
    this.checkCarrySwordTip();
    this.checkWarriorRelationLottery();
    this.checkBag();
  }

  private doCheckWarriorNewLottery() {
    const pool = poolOf(NEW_POOL);
    setTip(
      NEW_FEATURE,
      GameData.profile.simpleData.carrySwordTip + Number(pool.holdsItemsFor(TEN) && pool.restCount > 0),
    );
  }

  private doCheckWarriorCommonLottery() {
    const { profile } = GameData;
    const pool = poolOf(COMMON_POOL);
    const canDraw = pool.dayRest > 0 && (!pool.getCost(1) || pool.holdsItemsFor(TEN));
    const { simpleData } = profile;
    setTip(COMMON_FEATURE, simpleData.carrySwordTip + Number(canDraw) + Number(simpleData.hasLotteryWeekCountAward()));
  }

  private doCheckWarriorRelationLottery() {
    setTip(RELATION_FEATURE, Number(poolOf(RELATION_POOL).holdsItemsFor(TEN)));
  }

  private doCheckMeetLottery() {
    setTip(MEET_FEATURE, Number(poolOf(MEET_POOL).holdsItemsFor(TEN)));
  }

  private doCheckLimitLottery() {
    const pool = poolOf(LIMIT_POOL);
    if (this.isLimitOpen) setTip(LIMIT_FEATURE, checkLimitGiftTip(pool) + Number(pool.holdsItemsFor(TEN)));
  }

  /** The pools carry its dot, too, and lose it when the activity stops. */
  private doCheckCarrySwordTip() {
    const { simpleData } = GameData.profile;
    simpleData.carrySwordTip = Number(simpleData.getCarrySwordListByStage().some(({ available }) => available));
    setTip(CARRY_FEATURE, simpleData.carrySwordTip);
    this.doCheckWarriorNewLottery();
    this.doCheckWarriorCommonLottery();
    this.notify('LOTTERY_CARRY_TIP_REFRESH');
  }
}

/** A closed feature shows no dot, whatever its count. */
const setTip = (featureId: number, count: number) => GameData.featureData.getFeature(featureId).setTipNum(count);

/** A free pack waits. */
function checkLimitGiftTip(pool: WarriorLottery): number {
  pool.limitGiftTip = Number(pool.limitGiftList.some((gift) => gift.isFree() && gift.checkLimitBuy()));
  return pool.limitGiftTip;
}

function setLimitAwards(activity: Activity) {
  const ids = WarriorLotteryInfoTemplate.getLimitInfoTemplate()?.getLimitLotteryAwardTemplateIds(
    activity.getStartOpenDay(),
  );
  if (ids) GameData.globalInfo.circleLimitLotteryIds = ids;
}
