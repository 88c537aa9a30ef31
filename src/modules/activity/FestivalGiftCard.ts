import { type Gift, GiftCard, limitText, type Price } from '@/component';
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';

export const priceOf = (gift: FestivalGift): Price => gift.getTemplate()?.getPayItemTemplate() ?? gift.consume;

/** A pack that the server describes. Its first kind of limit lasts for the run. */
export class FestivalGiftCard extends GiftCard<FestivalGift> {
  protected override readonly events = { buy: 'E_BUY_CLICK' };

  protected describe(gift: FestivalGift): Gift {
    const { desc: title, awards, limitType, limitNum, left } = gift;
    return {
      title,
      awards,
      price: priceOf(gift),
      soldOut: !gift.checkLimitBuy(),
      limit: limitNum > 0 ? limitText(limitType === 1 ? '本期限購' : limitType, left, limitNum) : '不限購',
    };
  }
}
