import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { Template } from '@/conf/Template';

/** One of the day's deals. What it holds depends on the player's level. */
export class DailyDealGiftTemplate extends Template {
  id = 0;
  /** From which level on it is which good, from the lowest. */
  goods: { level: number; shopItem: number }[] = [];

  getShopItemTemplate(level: number): ShopItemTemplate | null {
    const good = this.goods.findLast((one) => one.level <= level) ?? this.goods[0];
    return GameConfig.getShopItemTemplate(good?.shopItem ?? 0);
  }
}

/** What a number of draws from the daily wheel brings. */
export class DailyLotteryProgressAwardTemplate extends Template {
  id = 0;
  /** The draws of the period that it needs. */
  progress = 0;
  award: AwardItem | null = null;
}
