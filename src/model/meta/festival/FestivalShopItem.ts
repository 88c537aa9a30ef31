import type { Goods } from '@/core/ui';
import { Updater } from '@/model/meta/Updater';

/** A good of the festival's merchant. */
export class FestivalShopItem extends Updater {
  templateId = 0;
  consumeItem: Goods = { id: 0, num: 0 };
  awardItem: Goods = { id: 0, num: 0 };
  /** 0: any number. */
  limitBuy = 0;
  bought = 0;

  /** Whether the player can have any number. */
  get isUnlimited(): boolean {
    return this.limitBuy <= 0;
  }

  checkLimitBuyNum(): boolean {
    return this.isUnlimited || this.bought < this.limitBuy;
  }
}
