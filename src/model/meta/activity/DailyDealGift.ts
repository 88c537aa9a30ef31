import type { DailyDealGiftTemplate } from '@/conf/activity/offers';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';

/** One of the day's deals. */
export class DailyDealGift {
  constructor(readonly templateId: number) {}

  getTemplate(): DailyDealGiftTemplate {
    return GameConfig.getDailyDealGiftTemplate(this.templateId)!;
  }

  /** It stays the same while the player rises during the day. */
  getShopItem(): ShopItem | null {
    const { level } = GameData.profile.activityData.today;
    return GameData.shopData.getShopItem(this.getTemplate().getShopItemTemplate(level)?.id ?? 0);
  }

  isFree(): boolean {
    return !!this.getShopItem()?.isFree();
  }

  isLeft(): boolean {
    return !!this.getShopItem()?.checkLimitBuy();
  }
}
