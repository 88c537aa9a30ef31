import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import type { Goods } from '@/core/ui';
import { type Fields, Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

export interface GiftSale {
  id: number;
  buyCount: number;
  /** Left out where it stays as it was. */
  refreshTime?: number;
}

/** A pack of the festival: for money, for goods, or free. */
export class FestivalGift extends Updater {
  id = 0;
  order = 0;
  desc = '';
  award: Goods[] = [];
  /** Without it, and without a good of the shop that is paid for, the pack is free. */
  consume: Goods | null = null;
  shopId = 0;
  /** As in shops: 1 for ever, 2 a day, 3 a week, 4 a month. */
  limitType = 0;
  /** 0: any number. */
  limitNum = 0;
  buyCount = 0;
  /** When the count begins anew; 0: never. */
  refreshTime = 0;

  /** Brings packs up to the server's records. Each stays the same object, since its card follows it. */
  static fill(giftMap: Record<number, FestivalGift>, records: readonly Fields<FestivalGift>[] = []): FestivalGift[] {
    return records.map((record) => {
      const gift = (giftMap[record.id!] ??= new FestivalGift());
      gift.change(record);
      return gift;
    });
  }

  static isWaiting(gift: FestivalGift): boolean {
    return gift.isFree() && gift.checkLimitBuy();
  }

  /** Those that can be bought come first. */
  static sort(a: FestivalGift, b: FestivalGift): number {
    return +b.checkLimitBuy() - +a.checkLimitBuy() || a.order - b.order || a.id - b.id;
  }

  /** Of one that was never sold the record may tell no sales. */
  override setData(record: Fields<FestivalGift>): void {
    super.setData({ buyCount: 0, refreshTime: 0, ...record });
  }

  /** The player has bought it. */
  setSold({ buyCount, refreshTime }: GiftSale): void {
    this.buyCount = buyCount;
    this.refreshTime = refreshTime ?? this.refreshTime;
    this.update();
  }

  /** The good that is paid with money. */
  getTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.shopId);
  }

  get awards(): AwardItem[] {
    return AwardItem.generate(this.award);
  }

  isFree(): boolean {
    return !this.consume && !this.getTemplate();
  }

  /** How many of the present period are left to buy. */
  get left(): number {
    const isRenewed = this.refreshTime > 0 && DateUtil.now() >= this.refreshTime;
    return Math.max(0, this.limitNum - (isRenewed ? 0 : this.buyCount));
  }

  checkLimitBuy(): boolean {
    return this.limitNum <= 0 || this.left > 0;
  }
}
