import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';
import type { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import type { ShopItemTemplate } from './shop';

/** A gift for a VIP level or a role's level. */
export class VipGiftTemplate extends Template {
  id = 0;
  type = 0;
  needLevel = 0;
  consumeItem: ConsumeItem | null = null;
  shopId = 0;
  awards: AwardItem[] = [];

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.shopId);
  }

  static getGiftListByType(type: number): VipGiftTemplate[] {
    return GameConfig.getGroup('vipGift', 'type', type);
  }
}
