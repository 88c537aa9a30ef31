import type { ShopItemTemplate } from '@/conf/shop/shop';
import type { ShopItem } from '@/model/meta/shop/ShopItem';

/** One of the day's deals. What it holds depends on the player's level. */
export interface DailyDealGift {
  templateId: number;
  getTemplate(): { getShopItemTemplate(level: number): ShopItemTemplate | null };
  getShopItem(): ShopItem | null;
}
