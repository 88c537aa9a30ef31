import { GameConfig } from '@/conf/GameConfig';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import type { WarriorLimitLotteryGiftTemplate } from '@/conf/summon/summon';
import { boughtInPeriod } from '@/model/meta/shop/ShopItem';
import { Updater } from '@/model/meta/Updater';

/** A pack beside the limited pool. */
export class LimitLotteryGift extends Updater {
  bought = 0;
  /** When it was last bought, ms. */
  refreshTime = 0;

  constructor(readonly templateId = 0) {
    super();
  }

  /** How many the player has bought in the present day, week or month. */
  get realBought(): number {
    return boughtInPeriod(this, this.getTemplate().limitType);
  }

  getTemplate(): WarriorLimitLotteryGiftTemplate {
    return GameConfig.getWarriorLimitLotteryGiftTemplate(this.templateId)!;
  }

  /** Null unless it costs money. */
  getShopItemTemplate(): ShopItemTemplate | null {
    return this.getTemplate().getShopItemTemplate();
  }

  isFree(): boolean {
    return !this.getTemplate().consume && !this.getShopItemTemplate();
  }

  /** More of it may be bought in this period. */
  checkLimitBuy(): boolean {
    const { limitNum } = this.getTemplate();
    return limitNum <= 0 || this.realBought < limitNum;
  }
}
