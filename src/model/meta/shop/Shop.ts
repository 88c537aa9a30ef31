import { GameConfig } from '@/conf/GameConfig';
import type { ShopTypeTemplate } from '@/conf/shop/shop';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { ShopItem, type ShopItemRecord } from './ShopItem';

const DAILY_DISCOUNT = 11;

/** One shop: a tab of its group. */
export class Shop extends Flagable {
  /** A clan's shop has something new. */
  static readonly FLAG_CLAN_NEWS = 16;

  /** The red dots of the tab: goods that have just come within the player's reach. */
  selfTipNum = 0;

  readonly #type: number;
  readonly #itemMap: Record<number, ShopItem> = {};
  /** In the order of the shelf. */
  readonly #items: ShopItem[];

  constructor(type = 0) {
    super();
    this.#type = type;
    const goods = GameConfig.getGroup('shopItem', 'type', type).sort((a, b) => a.order - b.order || a.id - b.id);
    this.#items = goods.map(({ id }) => (this.#itemMap[id] = new ShopItem(id)));
  }

  get type(): number {
    return this.#type;
  }

  /** All goods by their template, also those that don't lie on the shelf now. */
  get itemMap(): Record<number, ShopItem> {
    return this.#itemMap;
  }

  getShopTypeTemplate(): ShopTypeTemplate {
    return GameConfig.getShopTypeTemplate(this.#type)!;
  }

  /** The shelf, in order: one kind of goods or, with 0, all. */
  getShowItemList(subType = 0, ..._more: boolean[]): ShopItem[] {
    return this.#items.filter((item) => item.offered && (!subType || item.getTemplate().subType === subType));
  }

  /** Those that bring an item. They may be on their way still. */
  goodsWith(itemId: number): ShopItem[] {
    return this.#items.filter((good) => good.getTemplate().awardItem?.id === itemId);
  }

  /** The part of the shelf that a player of these levels sees on that day of the server. */
  getShowItemListBySubType(vip: number, loginLevel: number, openDay: number, subType: number): ShopItem[] {
    return this.getShowItemList(subType).filter((item) => item.getTemplate().isShownTo(vip, loginLevel, openDay));
  }

  getDirectBuyGiftList(subType: number): ShopItem[] {
    return this.getShowItemList(subType);
  }

  getDailyDiscountGiftList(): ShopItem[] {
    return this.getShowItemList(DAILY_DISCOUNT);
  }

  /** It has a tab. A closed one tells what opens it. */
  isShowShop(): boolean {
    const { featureId } = this.getShopTypeTemplate();
    return featureId <= 0 || GameData.featureData.getFeature(featureId).display;
  }

  /** The way to this shop has a red dot. */
  showEnterRed(): boolean {
    return this.selfTipNum > 0;
  }

  showFreeItemIsCanBuy(): boolean {
    return this.getShowItemList().some((item) => item.isFree() && item.canBuy());
  }

  /** What lies on the shelf now, or on the part of it that holds one kind of goods. */
  setGoods(records: readonly ShopItemRecord[] = [], subType = 0): void {
    const offered = new Map(records.map((record) => [record.templateId, record]));
    for (const item of this.#items) {
      if (subType && item.getTemplate().subType !== subType) continue;
      const record = offered.get(item.templateId);
      item.offered = !!record;
      if (record) item.setData({ bought: 0, refreshTime: 0, ...record });
      item.update();
    }
  }

  /** Counts the goods that have just come within reach. True when the tab's dots have changed. */
  checkFreshGoods(): boolean {
    const before = this.selfTipNum;
    for (const item of this.#items) item.checkFresh();
    this.selfTipNum = this.isOpen() ? this.#items.filter((item) => item.fresh && item.canBuy()).length : 0;
    return this.selfTipNum !== before;
  }

  /** The player looks at the shelf. What was new there calls him no more, but stays marked until he turns away. */
  setSeen(): void {
    for (const item of this.#items) {
      item.marked ||= item.fresh;
      item.fresh = false;
    }
  }

  leave(): void {
    for (const item of this.#items) item.marked = false;
  }

  override dropData(): void {
    this.flags = this.selfTipNum = 0;
    for (const item of this.#items) item.dropData();
  }

  isOpen(): boolean {
    const { featureId } = this.getShopTypeTemplate();
    return featureId <= 0 || GameData.featureData.isFeatureOpen(featureId);
  }
}
