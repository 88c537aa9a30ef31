import type { LuckyWheelGiftTemplate } from '@/conf/activity/wheels';
import { GameConfig } from '@/conf/GameConfig';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { Updater } from '@/model/meta/Updater';

/** A pack that a wheel of luck sells. */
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

  isFree(): boolean {
    return !this.getTemplate().consume && !this.getShopItemTemplate();
  }

  /** Another one can be bought. */
  checkLimitBuy(): boolean {
    const { limitNum } = this.getTemplate();
    return limitNum <= 0 || this.count < limitNum;
  }
}
