import type { LuckyWheelGiftTemplate } from '@/conf/activity/wheels';
import { GameConfig } from '@/conf/GameConfig';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { Updater } from '@/model/meta/Updater';

/** A pack with what a wheel of luck or the ancient dig is played with. */
export class LuckyWheelGift extends Updater {
  /** How many the player has bought. */
  count = 0;

  constructor(readonly templateId = 0) {
    super();
  }

  getTemplate(): LuckyWheelGiftTemplate {
    return GameConfig.getLuckyWheelGiftTemplate(this.templateId)!;
  }

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.getTemplate().shopId);
  }

  /** Money, goods, or null for one that is free. */
  get price() {
    return this.getShopItemTemplate()?.getPayItemTemplate() ?? this.getTemplate().consume;
  }

  isFree(): boolean {
    return !this.price;
  }

  /** Another one can be bought. */
  checkLimitBuy(): boolean {
    const { limitNum } = this.getTemplate();
    return limitNum <= 0 || this.count < limitNum;
  }
}
