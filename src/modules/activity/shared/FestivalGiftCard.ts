import { type Gift, GiftCard, limitText, type Price } from '@/component';
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';

export const priceOf = (gift: FestivalGift): Price => gift.getTemplate()?.getPayItemTemplate() ?? gift.consume;

/** A pack that the server describes. Raises "E_BUY_CLICK" with it. */
export class FestivalGiftCard extends GiftCard<FestivalGift> {
  protected override readonly events = { buy: 'E_BUY_CLICK' };
  /** What its first kind of limit is called, which lasts for the run. */
  protected readonly firstLimit: string = '本期限購';

  protected describe(gift: FestivalGift): Gift {
    const { desc: title, awards, limitType, limitNum, left } = gift;
    return {
      title,
      awards,
      price: priceOf(gift),
      soldOut: !gift.checkLimitBuy(),
      limit: limitNum > 0 ? limitText(limitType === 1 ? this.firstLimit : limitType, left, limitNum) : '不限購',
    };
  }
}
