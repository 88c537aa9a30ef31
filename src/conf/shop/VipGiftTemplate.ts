import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { cost } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import type { ShopItemTemplate } from './shop';

/** A gift for a VIP level or a role's level. */
export class VipGiftTemplate extends Template {
  /** Paid with goods, or free. */
  static readonly TYPE_GOODS = 1;
  /** For the higher levels: paid with money, or free. */
  static readonly TYPE_MONEY = 2;

  id = 0;
  type = 0;
  needLevel = 0;
  consumeItem = cost();
  shopId = 0;
  awards: AwardItem[] = [];

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.shopId);
  }

  static getGiftListByType(type: number): VipGiftTemplate[] {
    return GameConfig.getGroup('vipGift', 'type', type);
  }
}
