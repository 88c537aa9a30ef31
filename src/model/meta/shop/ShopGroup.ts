import { GameConfig } from '@/conf/GameConfig';
import { OWN_COUNTERS } from '@/conf/goods';
import type { ShopGroupTemplate } from '@/conf/shop/shop';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { Shop } from './Shop';

/** Shops that open together: a tab of the shop screen, or a screen of their own. */
export class ShopGroup extends Updater {
  readonly #templateId: number;
  readonly #shops: Shop[];
  readonly #shopMap: Record<number, Shop> = {};
  #selfTips = 0;

  constructor(templateId = 0, shops: Shop[] = []) {
    super();
    this.#templateId = templateId;
    this.#shops = shops;
    for (const shop of shops) this.#shopMap[shop.type] = shop;
  }

  get templateId(): number {
    return this.#templateId;
  }

  get shopList(): Shop[] {
    return this.#shops;
  }

  /** By their type. */
  get shopMap(): Record<number, Shop> {
    return this.#shopMap;
  }

  /** The group's own red dots, on the buttons that lead to it. */
  get selfTipNum(): number {
    return this.#selfTips;
  }

  set selfTipNum(count: number) {
    if (count === this.#selfTips) return;
    this.#selfTips = count;
    this.update();
  }

  getTemplate(): ShopGroupTemplate {
    return GameConfig.getShopGroupTemplate(this.#templateId)!;
  }

  /** It has a tab on the market's screen. */
  get isInMarket(): boolean {
    return !OWN_COUNTERS.includes(this.#templateId);
  }

  /** Names the feature that opens the group. */
  get feature(): { featureId: number } {
    return this.getTemplate();
  }

  isOpen(): boolean {
    const { featureId } = this.feature;
    return !GameConfig.getFeatureTemplate(featureId) || GameData.featureData.isFeatureOpen(featureId);
  }

  /** The tabs, in order. */
  getShowShopList(): Shop[] {
    return this.#shops.filter((shop) => shop.isShowShop());
  }

  override dropData(): void {
    this.#selfTips = 0;
  }
}
