import { GameConfig } from '@/conf/GameConfig';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';

const SHOP_ITEMS: Record<number, number> = { 1: 7101, 2: 7201 };

/** A card that the player pays for, and that is valid for a while. Times are ms. */
export class Card extends Updater {
  static readonly MONTH = 1;
  static readonly PRIVILEGE = 2;

  /** Of a month card; 0: never bought. */
  level = 0;
  activateTime = 0;
  /** Of a privilege card. A month card lasts as long as its level says. */
  endTime = 0;
  /** When the daily award was last taken. */
  receiveTime = 0;

  constructor(readonly type: number) {
    super();
  }

  /** What buys it, or renews it. */
  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(SHOP_ITEMS[this.type]);
  }

  /** Of the present term, or of the last one. */
  getEndTime(): number {
    if (this.type !== Card.MONTH) return this.endTime;
    return this.activateTime + (GameConfig.getMonthCardTemplate(this.level)?.dayNum ?? 0) * DAY;
  }

  isActivate(): boolean {
    return this.getEndTime() > DateUtil.now();
  }
}
