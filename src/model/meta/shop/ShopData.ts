import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import { Flagable } from '@/model/meta/Flagable';
import { Shop } from './Shop';
import { ShopGroup } from './ShopGroup';
import type { ShopItem } from './ShopItem';

/** The good with which the player learns to buy. */
export const GUIDED_GOOD = 101016;

const NEWCOMER_GIFTS = 91;

/** The shops and what is on their shelves. Flag 1 belongs to the shop's guide. */
export class ShopData extends Flagable {
  shopGroupList: ShopGroup[] = [];
  shopGroupMap: Record<number, ShopGroup> = {};
  /** By their type. */
  shopMap: Record<number, Shop> = {};
  /** The player is asked before he buys. */
  loginShopAlert = true;

  /** The load of the sheets from which the shops were made. */
  #madeAt = 0;

  /** Opens the shops of the sheets, with all goods that they could ever have. */
  init(): void {
    if (this.#madeAt === GameConfig.loads) return;
    this.#madeAt = GameConfig.loads;
    const shops = GameConfig.getSheetList('shopType', 'type').map(({ type }) => new Shop(type));
    this.shopMap = Object.fromEntries(shops.map((shop) => [shop.type, shop]));
    this.shopGroupList = GameConfig.getSheetList('shopGroup', 'id').map(
      ({ id }) =>
        new ShopGroup(
          id,
          shops.filter((shop) => shop.getShopTypeTemplate().group === id),
        ),
    );
    this.shopGroupMap = Object.fromEntries(this.shopGroupList.map((group) => [group.templateId, group]));
  }

  getShop(type: number): Shop | null {
    return this.shopMap[type] ?? null;
  }

  getShopItem(templateId: number): ShopItem | null {
    const type = GameConfig.getShopItemTemplate(templateId)?.type ?? 0;
    return this.getShop(type)?.itemMap[templateId] ?? null;
  }

  get newHandGiftsAllBought(): boolean {
    const gifts = this.getShop(MONEY_SHOP)?.getShowItemList(NEWCOMER_GIFTS) ?? [];
    return gifts.every((gift) => !gift.checkLimitBuy());
  }

  /** The shops stay, since screens keep them. */
  override dropData(): void {
    for (const one of [...Object.values(this.shopMap), ...this.shopGroupList]) one.dropData();
    this.loginShopAlert = true;
    this.flags = 0;
  }
}
