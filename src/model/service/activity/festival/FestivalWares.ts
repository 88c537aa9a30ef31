/*
 * Handles what a festival sells: the merchant's shop, two kinds of exchange and four families of
 * packs. Getters ask the server for lists, the answers fill maps and lists in the shared festival
 * data, and each change ends in a tip check that sets the dot of its feature. Purchases go out
 * through rpcOnce and are closed by answered under the same request name. The packs share one way
 * in, setGifts, and one way out, setSold, both steered by an entry of the families table.
 */
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { FestivalCollection } from '@/model/meta/festival/FestivalCollection';
import { FestivalExchange } from '@/model/meta/festival/FestivalExchange';
import { FestivalGift, type GiftSale } from '@/model/meta/festival/FestivalGift';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';
import { FestivalSpecialGift } from '@/model/meta/festival/FestivalSpecialGift';
import { GameData } from '@/model/meta/GameData';
import { AwardItem } from '@/model/meta/item/AwardItem';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { GameUtil } from '@/utils/GameUtil';
import { FestivalLogins, REMOTE } from './FestivalLogins';

/** The player has looked at the weapon packs today. */
export const SPECIAL_GIFT_SEEN = 'TIPTIME_FESTIVAL_SPECIAL_GIFT';

/**
 * These are activity ids, asked of isActivityRunning, while the constants below are feature ids
 * that carry the dots. The beast has one activity but two features, one for its packs and one for
 * its exchange.
 */
const [EXCHANGE, GIFTS, SPECIAL_GIFTS, BEAST] = [6011, 6004, 6016, 6019];
const COLLECTION_FEATURE = 501802;
const EXCHANGE_FEATURE = 501810;
const GIFT_FEATURE = 501803;
const SPECIAL_GIFT_FEATURE = 501815;
const [BEAST_GIFT_FEATURE, BEAST_EXCHANGE_FEATURE] = [50181901, 50181902];

/** The player has done nothing with an exchange. */
const UNTOUCHED = { boughtCount: 0, remind: false };

/** The families of packs: the fields of the player's record, and the request that buys one. */
const families = {
  gift: { list: 'giftList', map: 'giftMap', buy: 'buyGift' },
  special: { list: 'specialGiftList', map: 'specialGiftMap', buy: 'buySpecialGift' },
  goldenEgg: { list: 'goldenEggGiftList', map: 'goldenEggGiftMap', buy: 'buyGoldenEggGift' },
  monster: { list: 'monsterGiftList', map: 'monsterGiftMap', buy: 'buyMonsterGift' },
} as const;
/**
 * The table is declared as const, so its strings stay literal types. That lets the compiler check
 * record[map] and the request name for each family.
 */
type Family = (typeof families)[keyof typeof families];

/**
 * Pack records are matched to objects by id, exchange records by templateId. The key name given to
 * refill has to agree with this.
 */
type GiftRecord = { id: number } & Fields<FestivalGift>;
type CollectionRecord = { templateId: number } & Fields<FestivalCollection>;

interface CollectionSale {
  templateId: number;
  boughtCount: number;
  remind: boolean;
}

declare module '@/core/mvc' {
  interface Answers {
    65401: ({ templateId: number } & Fields<FestivalShopItem>)[];
    65402: { templateId: number; bought: number; awards: Goods[] };
    65403: { list: CollectionRecord[]; tipNum: number };
    65404: CollectionSale;
    65405: ({ templateId: number } & Fields<FestivalExchange>)[];
    65406: { templateId: number; count: number; awards: Goods[] };
    // The packs of each family
    65407: GiftRecord[];
    65408: ({ id: number } & Fields<FestivalSpecialGift>)[];
    65409: GiftRecord[];
    65410: GiftRecord[];
    // One that was bought, however it was paid
    65411: GiftSale | null;
    65412: GiftSale | null;
    65413: GiftSale | null;
    65414: GiftSale | null;
    // The beast's exchange
    65415: CollectionRecord[];
    65416: CollectionSale;
    65417: { templateId: number; remind: boolean };
  }
  interface Notifications {
    FESTIVAL_GET_GIFT_TEMPLATE: undefined;
    FESTIVAL_GET_SPECIAL_GIFT_TEMPLATE: undefined;
    FESTIVAL_GOLDEN_EGG_GET_GIFT: undefined;
    FESTIVAL_MONSTER_GET_GIFT: undefined;
    FESTIVAL_SHOP_BUY: FestivalShopItem | undefined;
    MONSTER_GET_EXCHANGE_DATA_SUCC: undefined;
  }
}

/** The merchant's shop, the exchanges, and the packs. Its codes begin at 65401. */
export abstract class FestivalWares extends FestivalLogins {
  override onRegister() {
    super.onRegister();
    this.onRpc(65401, this.setFestivalShopList);
    this.onRpc(65402, this.setFestivalShopBuy);
    this.onRpc(65403, this.setFestivalCollectionData);
    this.onRpc(65404, this.setCollectionBuySucc);
    this.onRpc(65405, this.setFestivalExchangeData);
    this.onRpc(65406, this.setFestivalExchange);
    // The four pack lists take the same steps: store the records, notify, then ask for the tip
    // check. Storing comes first, so that a listener already finds the new packs.
    this.onRpc(65407, (list) => {
      this.setGifts(families.gift, list, FestivalGift);
      this.notify('FESTIVAL_GET_GIFT_TEMPLATE');
      this.checkFestivalGift();
    });
    this.onRpc(65408, (list) => {
      this.setGifts(families.special, list, FestivalSpecialGift);
      this.notify('FESTIVAL_GET_SPECIAL_GIFT_TEMPLATE');
      this.checkFestivalSpecialGift();
    });
    this.onRpc(65409, (list) => {
      this.setGifts(families.goldenEgg, list, FestivalGift);
      this.notify('FESTIVAL_GOLDEN_EGG_GET_GIFT');
      this.checkGoldenEggTip();
    });
    this.onRpc(65410, (list) => {
      this.setGifts(families.monster, list, FestivalGift);
      this.notify('FESTIVAL_MONSTER_GET_GIFT');
      this.checkMonsterGift();
    });
    this.onRpc(65411, this.setBuyGiftSucc);
    this.onRpc(65412, this.setBuySpecialGiftSucc);
    this.onRpc(65413, this.setGoldenEggGiftReceive);
    this.onRpc(65414, this.setBuyMonsterGift);
    this.onRpc(65415, this.setMonsterExchangeData);
    this.onRpc(65416, this.setMonsterExchangeBuySucc);
    this.onRpc(65417, this.setMonsterExchangeRemind);
  }

  /**
   * The golden egg handlers here call this after a list or a sale, and a concrete subclass has to
   * supply it.
   */
  abstract checkGoldenEggTip(): void;

  /** Festival goods have come or gone. */
  protected onFestivalItemChange(): void {
    // All three exchanges are checked, since the call does not say which goods have changed.
    this.checkFestivalCollection();
    this.checkFestivalExchange();
    this.checkMonsterExchange();
  }

  getFestivalShopList(): void {
    this.rpc(REMOTE, 'getFestivalShopList');
  }

  festivalShopBuy({ templateId, consumeItem: { id, num } }: FestivalShopItem, count: number): void {
    // The price is for one piece, so it is multiplied: a ware at 30, bought 4 times, needs 120 of
    // the item. When checkItem gives false, nothing is sent.
    if (GameUtil.checkItem(id, num * count, true, true)) this.rpcOnce(REMOTE, 'festivalShopBuy', [templateId, count]);
  }

  private setFestivalShopList(records: Answers[65401]) {
    const { festivalShopData } = GameData;
    // The goods go in before checkActivity, which works on them, and the update comes when both
    // are done.
    festivalShopData.setGoods(records);
    festivalShopData.checkActivity();
    festivalShopData.update();
  }

  private setFestivalShopBuy({ templateId, bought, awards }: Answers[65402]) {
    this.answered('festivalShopBuy', templateId);
    const { festivalShopData } = GameData;
    const good = festivalShopData.festivalShopActivityMap[templateId];
    if (good) {
      // The server sends the new total, which replaces the old one. With 2 bought before and an
      // answer of 5, the good shows 5, not 7.
      good.bought = bought;
      good.update();
    }
    festivalShopData.update();
    // A ware that is not in the map is passed on as undefined, and its awards are shown all the
    // same. Listeners must allow for that.
    this.notify('FESTIVAL_SHOP_BUY', good);
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  getFestivalCollectionData(): void {
    this.rpc(REMOTE, 'getFestivalCollectionData');
  }

  checkFestivalCollection(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalCollection);
  }

  getMonsterExchangeData(): void {
    this.rpc(REMOTE, 'getMonsterExchangeData');
  }

  monsterExchange(templateId: number): void {
    this.rpcOnce(REMOTE, 'monsterExchange', [templateId]);
  }

  remindMonsterExchange(templateId: number, remind: boolean): void {
    this.rpcOnce(REMOTE, 'remindMonsterExchange', [templateId, remind]);
  }

  checkMonsterExchange(): void {
    GameUtil.addCallLater(this, this.doCheckMonsterExchange);
  }

  private doCheckFestivalCollection() {
    const { featureData, festivalData } = GameData;
    const { collectionTipNum, collectionList } = festivalData;
    if (!featureData.isFeatureOpen(COLLECTION_FEATURE)) return;
    // A count from the server wins, otherwise one due exchange is enough for a 1. A
    // collectionTipNum of 3 gives 3; with 0 the dot shows 1 if some entry is due and 0 if none is.
    const count = collectionTipNum > 0 ? collectionTipNum : +collectionList.some(FestivalCollection.isDue);
    featureData.getFeature(COLLECTION_FEATURE).setTipNum(count);
  }

  private doCheckMonsterExchange() {
    const { activityData, featureData, profile } = GameData;
    // Without the running activity the check ends here, and the tip number stays what it was.
    if (!activityData.isActivityRunning(BEAST)) return;
    const isDue = profile.festivalData.monsterExchangeList.some(FestivalCollection.isDue);
    featureData.getFeature(BEAST_EXCHANGE_FEATURE).setTipNum(+isDue);
  }

  private setFestivalCollectionData({ list, tipNum }: Answers[65403]) {
    const { festivalData } = GameData;
    // The map goes in together with the new records, and the list that comes back replaces
    // collectionList. UNTOUCHED is handed over as the state of an exchange with no purchase and no
    // reminder.
    festivalData.collectionList = refill(
      festivalData.collectionMap,
      list,
      'templateId',
      () => new FestivalCollection(),
      UNTOUCHED,
    );
    festivalData.collectionTipNum = tipNum;
    festivalData.update();
    this.checkFestivalCollection();
  }

  private setCollectionBuySucc(sale: CollectionSale) {
    const { festivalData } = GameData;
    // An unknown template is passed over inside showCollected. The update and the tip check run in
    // either case.
    showCollected(festivalData.getFestivalCollection(sale.templateId), sale);
    festivalData.update();
    this.checkFestivalCollection();
  }

  private setMonsterExchangeData(list: CollectionRecord[]) {
    const { festivalData: record } = GameData.profile;
    record.monsterExchangeList = refill(
      record.monsterExchangeDic,
      list,
      'templateId',
      () => new FestivalCollection(),
      UNTOUCHED,
    );
    record.update();
    this.checkMonsterExchange();
  }

  private setMonsterExchangeBuySucc(sale: CollectionSale) {
    const { festivalData: record } = GameData.profile;
    this.answered('monsterExchange', sale.templateId);
    // The beast's exchange shares showCollected with the festival's collection, but looks its
    // entry up in the profile's record.
    showCollected(record.getMonsterExchange(sale.templateId), sale);
    record.update();
    this.checkMonsterExchange();
  }

  private setMonsterExchangeRemind({ templateId, remind }: Answers[65417]) {
    const { festivalData: record } = GameData.profile;
    this.answered('remindMonsterExchange', templateId);
    // Only the reminder is set here, so boughtCount keeps its value.
    record.getMonsterExchange(templateId)?.setData<FestivalCollection>({ remind });
    record.update();
    this.checkMonsterExchange();
  }

  getFestivalExchangeData(): void {
    this.rpc(REMOTE, 'getFestivalExchangeData');
  }

  festivalExchange(templateId: number): void {
    this.rpcOnce(REMOTE, 'festivalExchange', [templateId]);
  }

  checkFestivalExchange(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalExchange);
  }

  private doCheckFestivalExchange() {
    const { activityData, featureData, festivalData } = GameData;
    if (!activityData.isActivityRunning(EXCHANGE)) return;
    const hasTip = festivalData.getExchangeList().some((exchange) => exchange.hasTip());
    // The plus turns the boolean into 1 or 0: the dot says that something waits, not how many
    // exchanges do.
    featureData.getFeature(EXCHANGE_FEATURE).setTipNum(+hasTip);
  }

  private setFestivalExchangeData(list: Answers[65405]) {
    const { festivalData } = GameData;
    // The list that refill returns is not kept, because the tip check reads the exchanges through
    // getExchangeList.
    refill(festivalData.exchangeMap, list, 'templateId', () => new FestivalExchange());
    festivalData.update();
    this.notify('MONSTER_GET_EXCHANGE_DATA_SUCC');
    this.checkFestivalExchange();
  }

  private setFestivalExchange({ templateId, count, awards }: Answers[65406]) {
    this.answered('festivalExchange', templateId);
    const { festivalData } = GameData;
    const exchange = festivalData.exchangeMap[templateId];
    if (exchange) {
      // The count is taken over as sent, so the same answer twice leaves the same number.
      exchange.count = count;
      exchange.update();
    }
    festivalData.update();
    AwardResultView.alert({ awardList: AwardItem.generate(awards) });
    this.checkFestivalExchange();
  }

  getGiftTemplate(): void {
    this.rpc(REMOTE, 'getGiftTemplate');
  }

  getSpecialGiftTemplate(): void {
    this.rpc(REMOTE, 'getSpecialGiftTemplate');
  }

  getGoldenEggGift(): void {
    this.rpc(REMOTE, 'getGoldenEggGift');
  }

  getMonsterGift(): void {
    this.rpc(REMOTE, 'getMonsterGift');
  }

  // Packs that cost money go through `ProfileService.recharge`.

  buyGift({ id }: FestivalGift): void {
    // The request name must equal the family's buy entry, because setSold passes that entry to
    // answered. The same holds for the three requests below.
    this.rpcOnce(REMOTE, 'buyGift', [id]);
  }

  buySpecialGift({ id }: FestivalGift): void {
    this.rpcOnce(REMOTE, 'buySpecialGift', [id]);
  }

  buyGoldenEggGift({ id }: FestivalGift): void {
    this.rpcOnce(REMOTE, 'buyGoldenEggGift', [id]);
  }

  buyMonsterGift({ id }: FestivalGift): void {
    this.rpcOnce(REMOTE, 'buyMonsterGift', [id]);
  }

  checkFestivalGift(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalGift);
  }

  checkFestivalSpecialGift(): void {
    GameUtil.addCallLater(this, this.doCheckFestivalSpecialGift);
  }

  checkMonsterGift(): void {
    GameUtil.addCallLater(this, this.doCheckMonsterGift);
  }

  private doCheckFestivalGift() {
    const { activityData, featureData, profile } = GameData;
    // When the activity is not running this gives false, and the dot is set to 0. The beast's
    // check returns early instead and leaves its dot alone.
    const waits = activityData.isActivityRunning(GIFTS) && profile.festivalData.checkFreeGiftItem;
    featureData.getFeature(GIFT_FEATURE).setTipNum(+waits);
  }

  private doCheckFestivalSpecialGift() {
    const { activityData, featureData, profile } = GameData;
    const { specialGiftList } = profile.festivalData;
    const isOffered =
      activityData.isActivityRunning(SPECIAL_GIFTS) && specialGiftList.some((gift) => gift.checkLimitBuy());
    // The dot needs a running activity, a pack that passes checkLimitBuy, and a tip time that
    // still holds. The stored time is read only when the first two are met.
    const count = isOffered && GameData.checkLocalTipTime(SPECIAL_GIFT_SEEN);
    featureData.getFeature(SPECIAL_GIFT_FEATURE).setTipNum(+count);
  }

  private doCheckMonsterGift() {
    const { activityData, featureData, profile } = GameData;
    if (!activityData.isActivityRunning(BEAST)) return;
    featureData.getFeature(BEAST_GIFT_FEATURE).setTipNum(+profile.festivalData.checkFreeMonsterGift);
  }

  private setGifts<G extends FestivalGift>(
    { list, map }: Family,
    records: readonly ({ id: number } & Fields<G>)[],
    Gift: new () => G,
  ) {
    const { festivalData: record } = GameData.profile;
    // The computed key picks the field to write: for families.gift the list from giftMap lands in
    // giftList. The class comes in as a parameter because the special family builds
    // FestivalSpecialGift objects and the others FestivalGift.
    Object.assign(record, {
      [list]: refill<FestivalGift, 'id', GiftRecord>(record[map], records, 'id', () => new Gift()),
    });
    record.update();
  }

  private setBuyGiftSucc(sale: GiftSale | null) {
    this.setSold(families.gift, sale);
    this.checkFestivalGift();
  }

  private setBuySpecialGiftSucc(sale: GiftSale | null) {
    this.setSold(families.special, sale);
    this.checkFestivalSpecialGift();
  }

  private setGoldenEggGiftReceive(sale: GiftSale | null) {
    this.setSold(families.goldenEgg, sale);
    this.checkGoldenEggTip();
  }

  private setBuyMonsterGift(sale: GiftSale | null) {
    this.setSold(families.monster, sale);
    this.checkMonsterGift();
  }

  private setSold({ map, buy }: Family, sale: GiftSale | null) {
    // Comes before the early return, so that the request is answered even when the sale is null or
    // names an unknown pack.
    this.answered(buy, sale?.id);
    const { festivalData: record } = GameData.profile;
    const gift = sale && record[map][sale.id];
    // Without a pack there is nothing to mark or show, and the record is not updated. The caller
    // still runs its tip check.
    if (!gift) return;
    gift.setSold(sale);
    AwardResultView.alert({ awardList: gift.awards });
    record.update();
  }
}

/**
 * Stands outside the class because it needs only the entry and the sale. Both values replace the
 * old ones, and a window opens only for an entry with an award.
 */
function showCollected(entry: FestivalCollection | null, { boughtCount, remind }: CollectionSale): void {
  if (!entry) return;
  Object.assign(entry, { boughtCount, remind });
  entry.update();
  if (entry.award) AwardResultView.alert({ awardList: AwardItem.generate([entry.award]) });
}
