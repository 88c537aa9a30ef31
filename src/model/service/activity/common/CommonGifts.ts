/*
 * Handles packs, daily discounts and deals, video gifts and funds from the claim to the red dot.
 * Requests go out through rpcOnce, and the handlers bound in onRegister apply the replies to the
 * shop items, gift data, fund groups or the player's record. Each check method hands its doCheck
 * partner to GameUtil.addCallLater; the partner takes no arguments and works out the dot from
 * GameData alone, so handlers must change the data before they ask for a check. A fund needs its
 * group from addFundGiftGroup before its replies can have an effect on it.
 */
import { MovieGiftCountTemplate } from '@/conf/activity/MovieGiftCountTemplate';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import { ShopItemSubTypeTemplate } from '@/conf/shop/ShopItemSubTypeTemplate';
import { AwardResultView, type Goods } from '@/core/ui';
import { FUNDS } from '@/model/meta/activity/FundGiftData';
import type { FundRecord } from '@/model/meta/activity/FundGiftGroup';
import { GameData } from '@/model/meta/GameData';
import type { ShopItemRecord } from '@/model/meta/shop/ShopItem';
import { DateUtil } from '@/utils/DateUtil';
import { GameUtil } from '@/utils/GameUtil';
import { REMOTE } from './CommonMilestones';
import { CommonQuestionnaire } from './CommonQuestionnaire';

const DAILY_DISCOUNT = 500701;
export const DAILY_DEALS = 910105;
export const VIDEO_GIFTS = 500604;
/**
 * Gets no count of its own here: doCheckFundGiftTip goes through its open children and sets
 * theirs.
 */
export const FUND_HUB = 910108;

/** The pack that buys all discounts of the day. */
const ALL_DISCOUNTS = 1101;
const FUND_DAILY_BOX = 5503;

/**
 * The gift and the day together name the claim, and chooseIndex tells which award was picked.
 * Without an awardItem the claim is still recorded, but no window opens.
 */
interface FundPaid {
  giftId: number;
  day: number;
  chooseIndex: number;
  awardItem?: Goods;
}

declare module '@/core/mvc' {
  interface Answers {
    46401: number; // the free pack that was taken, by its shop item
    46402: ShopItemRecord[]; // discounts of the day that were bought
    46403: number; // until when all discounts of the day are bought at once
    46404: number[]; // the day's deals that were taken
    46405: number; // the gift for a video that was taken
    46406: number; // the award for a number of videos
    46407: FundPaid; // what a day of a fund has paid
    46408: number; // the kind of the fund whose daily box was taken
    46409: FundRecord; // a fund has begun, or was bought
  }
  // None of these carries a payload. Listeners have to read the new state from GameData, so send
  // them only after the change is made.
  interface Notifications {
    DAILY_DEAL_GIFT_REFRESH: undefined;
    FUND_GIFT_REFRESH: undefined;
    MOVIE_GIFT_REFRESH: undefined;
  }
}

/** Packs that are bought directly, the discount and the deals of the day, gifts for videos, and the funds. Its codes begin at 46401. */
export abstract class CommonGifts extends CommonQuestionnaire {
  override onRegister() {
    super.onRegister();
    this.onRpc(46401, this.setNoMoneyDirectBuyGift);
    this.onRpc(46402, this.setDailyDiscount);
    this.onRpc(46403, this.setDailyDiscountBuyTenTime);
    this.onRpc(46404, this.setDailyDealGifts);
    this.onRpc(46405, this.setMovieGiftReceive);
    this.onRpc(46406, this.setMovieCountReceive);
    this.onRpc(46407, this.onFundGiftReceive);
    this.onRpc(46408, this.setDailyFundGift);
    this.onRpc(46409, this.setFund);
  }

  /** A pack among those for money that is free. */
  noMoneyDirectBuyGift(templateId: number): void {
    this.rpcOnce(REMOTE, 'noMoneyDirectBuyGift', [templateId]);
  }

  checkDirectBuyGiftTip(): void {
    GameUtil.addCallLater(this, this.doCheckDirectBuyGiftTip);
  }

  private doCheckDirectBuyGiftTip() {
    const shop = this.moneyShop;
    for (const subType of ShopItemSubTypeTemplate.directBuyGiftLimitType) {
      const gifts = shop?.getDirectBuyGiftList(subType) ?? [];
      // A kind without gifts is skipped, so its dot keeps the value it had. The skip also makes
      // sure that gifts[0] exists below.
      if (!gifts.length) continue;
      const waiting = gifts.filter((gift) => gift.isFree() && gift.checkLimitBuy()).length;
      // The first gift names the feature for the whole kind, so gifts of one kind are expected to
      // share it. The dot counts the free ones still within their limit.
      GameData.featureData.getFeature(gifts[0].getTemplate().getFeatureId()).setTipNum(waiting);
      // The shop can't be missing at this point: without it the list would have been empty and the
      // loop would have gone on.
      if (waiting) shop!.update();
    }
  }

  private setNoMoneyDirectBuyGift(templateId: number) {
    this.answered('noMoneyDirectBuyGift', templateId);
    // Only otherAwards are shown for a free pack; an unknown template leaves the list empty.
    AwardResultView.alert({ awardList: GameConfig.getShopItemTemplate(templateId)?.otherAwards ?? [] });
    this.checkDirectBuyGiftTip();
  }

  checkDailyDiscount(): void {
    GameUtil.addCallLater(this, this.doCheckDailyDiscount);
  }

  private doCheckDailyDiscount() {
    const gifts = this.moneyShop?.getDailyDiscountGiftList() ?? [];
    // One discount that isn't bought and can be had today is enough. The dot is 1 or 0 and doesn't
    // count them.
    const isLeft = gifts.some((gift) => !gift.realBought && gift.dailyDiscountIsAvailable());
    GameData.featureData.getFeature(DAILY_DISCOUNT).setTipNum(+isLeft);
  }

  private setDailyDiscount(records: ShopItemRecord[] = []) {
    // A record whose item isn't in the shop is passed over and adds no awards. The others are
    // brought up to date one by one, while their awards are gathered for a single window.
    const awards = records.flatMap((record) => {
      const gift = this.moneyShop?.itemMap[record.templateId];
      if (!gift) return [];
      gift.setData(record);
      gift.update();
      return gift.getTemplate().otherAwards;
    });
    this.endDailyDiscount(awards);
  }

  private setDailyDiscountBuyTenTime(time: number) {
    GameData.profile.activityData.buyTenTime = time;
    // The flat turns all cases into a list: a missing item gives [[]], which becomes empty, and a
    // single item gives a list of one.
    const awards: Goods[] = [GameConfig.getShopItemTemplate(ALL_DISCOUNTS)?.awardItem ?? []].flat();
    const gifts = time < DateUtil.now() ? (this.moneyShop?.getDailyDiscountGiftList() ?? []) : [];
    for (const gift of gifts.filter(({ realBought }) => !realBought)) {
      gift.realBought = 1;
      gift.update();
      awards.push(...gift.getTemplate().otherAwards);
    }
    this.endDailyDiscount(awards);
  }

  private endDailyDiscount(awardList: Goods[]) {
    // Both ways of buying discounts end here. With nothing gained no window opens, but the shop
    // and the dot are still renewed.
    if (awardList.length) AwardResultView.alert({ awardList });
    this.moneyShop?.update();
    this.checkDailyDiscount();
  }

  /** Those that cost money go the way of all payments. */
  receiveFreeDailyDealGift(templateId: number): void {
    this.rpcOnce(REMOTE, 'receiveFreeDailyDealGift', [templateId]);
  }

  checkDailyDealGiftTip(): void {
    GameUtil.addCallLater(this, this.doCheckDailyDealGiftTip);
  }

  private doCheckDailyDealGiftTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(DAILY_DEALS)) return;
    // Only deals that are free and still left count, so one that costs money never lights the dot.
    const free = profile.activityData.dailyDealGiftList.filter((gift) => gift.isFree() && gift.isLeft());
    featureData.getFeature(DAILY_DEALS).setTipNum(free.length);
    profile.activityData.update();
    this.notify('DAILY_DEAL_GIFT_REFRESH');
  }

  private setDailyDealGifts(ids: number[] = []) {
    // One reply can cover several deals, and each id is marked as answered on its own.
    for (const id of ids) this.answered('receiveFreeDailyDealGift', id);
    const taken = GameData.profile.activityData.dailyDealGiftList.filter(({ templateId }) => ids.includes(templateId));
    // The awards come from the shop item behind each deal; a deal without one adds nothing.
    const awardList = taken.flatMap((gift) => gift.getShopItem()?.getTemplate().otherAwards ?? []);
    AwardResultView.alert({ awardList });
    this.checkDailyDealGiftTip();
  }

  /** `consume`: the player pays in place of watching. */
  receiveMovieGift(templateId: number, consume: boolean): void {
    this.rpcOnce(REMOTE, 'receiveMovieGift', [templateId, consume]);
  }

  /** What a number of videos brings. */
  onReceiveCount(templateId: number): void {
    this.rpcOnce(REMOTE, 'onReceiveCount', [templateId]);
  }

  checkMovieGiftTip(): void {
    GameUtil.addCallLater(this, this.doCheckMovieGiftTip);
  }

  /** Each day every gift can be taken anew. */
  protected renewMovieGifts() {
    const old = GameData.giftData
      .getMovieGiftList()
      .filter((gift) => gift.receiveCount && !DateUtil.isToday(gift.receivedTime));
    for (const gift of old) gift.receiveCount = 0;
    if (old.length) this.notify('MOVIE_GIFT_REFRESH');
  }

  private doCheckMovieGiftTip() {
    const { featureData, profile } = GameData;
    if (!featureData.isFeatureOpen(VIDEO_GIFTS)) return;
    const { movieCount, movieCountReceived } = profile.commonData;
    // The award is picked by the player's level, so the number of videos needed can change as the
    // level rises. Without a template for the level nothing is due.
    const award = MovieGiftCountTemplate.getTemplate(profile.level);
    const isDue = !!award && movieCount >= award.count && !movieCountReceived.includes(award.id);
    const isUnseen = GameData.checkLocalTipTime('LOCAL_MOVIE_GIFT_TIP');
    // The two reasons add up, so the dot is 0, 1 or 2: one for a video award that can be taken,
    // one for the local reminder.
    featureData.getFeature(VIDEO_GIFTS).setTipNum(+isDue + +isUnseen);
  }

  private setMovieGiftReceive(templateId: number) {
    this.answered('receiveMovieGift', templateId);
    const { giftData, profile } = GameData;
    const now = DateUtil.now();
    // The video counts even if its gift isn't in the map, since the awards for a number of videos
    // depend on this total. It must go up before the check at the end, which compares it with the
    // number needed.
    profile.commonData.movieCount++;
    profile.commonData.lastMovieGiftTime = giftData.lastMovieGiftReceiveTime = now;
    const gift = giftData.movieGiftMap[templateId];
    if (gift) {
      // receivedTime has to be set along with the count. With an older day left there,
      // renewMovieGifts would put the count back to 0 the next time it runs.
      gift.receiveCount++;
      gift.receivedTime = now;
      gift.update();
    }
    giftData.update();
    if (gift) AwardResultView.alert({ awardList: gift.getTemplate().awards });
    this.checkMovieGiftTip();
  }

  private setMovieCountReceive(templateId: number) {
    this.answered('onReceiveCount', templateId);
    const { commonData } = GameData.profile;
    // This list keeps an award from being due again: doCheckMovieGiftTip looks for the award's id
    // in it.
    commonData.movieCountReceived = [...commonData.movieCountReceived, templateId];
    AwardResultView.alert({ awardList: GameConfig.getMovieGiftCountTemplate(templateId)?.awards ?? [] });
    this.checkMovieGiftTip();
    this.notify('MOVIE_GIFT_REFRESH');
  }

  /** `chooseIndex`: which of the day's awards. */
  receiveFundGift(templateId: number, chooseIndex: number): void {
    this.rpcOnce(REMOTE, 'receiveFundGift', [templateId, chooseIndex]);
  }

  receiveDailyFundGift(giftType: number): void {
    this.rpcOnce(REMOTE, 'receiveDailyFundGift', [giftType]);
  }

  initFundGiftData(): void {
    // FUNDS leads from an activity id to a kind of fund. Object.entries gives the ids as text,
    // hence the Number. A fund that isn't running is removed too, which clears a group left from
    // an earlier run.
    for (const [id, giftType] of Object.entries(FUNDS)) {
      if (GameData.activityData.isActivityRunning(Number(id))) this.addFundGiftGroup(Number(id), giftType);
      else this.onStopFundGift(giftType);
    }
  }

  addFundGiftGroup(activityId: number, giftType: number): void {
    GameData.fundGiftData.addGiftGroup(activityId, giftType);
    this.notify('FUND_GIFT_REFRESH');
  }

  onStopFundGift(giftType: number): void {
    // With the group gone, later replies for this kind find nothing to change, and its dot falls
    // to 0 in the check below.
    delete GameData.fundGiftData.giftGroupMap[giftType];
    this.notify('FUND_GIFT_REFRESH');
    this.checkFundGiftTip();
  }

  /** Another day can be taken, and the box again. */
  onFundGiftDaily(): void {
    for (const fund of Object.values(GameData.fundGiftData.giftGroupMap)) fund.update();
  }

  checkFundGiftTip(): void {
    GameUtil.addCallLater(this, this.doCheckFundGiftTip);
  }

  private doCheckFundGiftTip() {
    for (const feature of GameData.featureData.getFeature(FUND_HUB).openChildren) {
      // The group is looked up by the id of the child feature, not by the kind of fund. A child
      // without a group gets 0, so the dot of a stopped fund goes out if its tab is still open.
      feature.setTipNum(GameData.fundGiftData.getFundGiftGroup(feature.id)?.checkRedTip() ?? 0);
    }
  }

  private onFundGiftReceive({ giftId, day, chooseIndex, awardItem }: FundPaid) {
    // The id is put together from the gift and the day: gift 12 on day 3 gives 1203. This holds
    // only while days stay below 100, or two claims could share an id.
    this.answered('receiveFundGift', giftId * 100 + day);
    // The reply names the gift, while the groups are kept by kind, so the template has to give the
    // kind. If no group is found, the award is still shown.
    const fund = GameData.fundGiftData.giftGroupMap[GameConfig.getFundGiftTypeTemplate(giftId)?.type ?? 0];
    fund?.setGiftReceive(day, chooseIndex);
    fund?.update();
    if (awardItem) AwardResultView.alert({ awardList: [awardItem] });
    this.checkFundGiftTip();
  }

  private setDailyFundGift(giftType: number) {
    this.answered('receiveDailyFundGift', giftType);
    const fund = GameData.fundGiftData.giftGroupMap[giftType];
    // Only the time is stored, so whether the box can be taken again follows from the day and
    // needs no reset. The items in the window are the same for each kind of fund.
    if (fund) fund.dailyReceiveTime = DateUtil.now();
    fund?.update();
    AwardResultView.alert({ awardList: ConstantTemplate.getAwardItemList(FUND_DAILY_BOX) });
    this.checkFundGiftTip();
  }

  private setFund(record: FundRecord) {
    // The group must exist already. A record for a kind without one isn't kept, and only the dots
    // are checked again.
    const fund = GameData.fundGiftData.giftGroupMap[record.giftType];
    fund?.setData(record);
    fund?.update();
    this.checkFundGiftTip();
  }

  private get moneyShop() {
    // Can be missing, which is why the callers use `?.` and fall back to an empty list.
    return GameData.shopData.getShop(MONEY_SHOP);
  }
}
