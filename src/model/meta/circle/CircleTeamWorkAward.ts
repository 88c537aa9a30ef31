import type { Goods } from '@/core/ui';
import { type Fields, Updater } from '@/model/meta/Updater';

/** What everybody buys together: the more are sold, the less one costs. */
export class CircleTeamWorkAward extends Updater {
  id = 0;
  /** Of the tab on which it stands. */
  type = 0;
  /** The day of the run on which it is sold. */
  day = 0;
  boughtCount = 0;
  limitCount = 0;
  /** Sold so far, to everybody. */
  saleCount = 0;
  /** What one brings. */
  awardList: Goods[] = [];
  /** From the first to the lowest, each from a number of sales on. */
  prices: { saleCount: number; consume: Goods }[] = [];

  override setData({ prices, ...rest }: Fields<CircleTeamWorkAward>): void {
    super.setData({
      boughtCount: 0,
      saleCount: 0,
      ...rest,
      prices: (prices ?? []).map(({ saleCount = 0, consume }) => ({ saleCount, consume })),
    });
  }

  getCurrentConsumes(): Goods[] {
    const price = this.prices.findLast(({ saleCount }) => this.saleCount >= saleCount);
    return price ? [price.consume] : [];
  }
}
