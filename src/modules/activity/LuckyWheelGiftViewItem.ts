import { type Gift, GiftCard, limitText } from '@/component';
import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';

/** A pack with tools for a game of luck. */
export class LuckyWheelGiftViewItem extends GiftCard<LuckyWheelGift> {
  protected override readonly events = { buy: 'E_LUCKY_BUY' };

  protected describe(gift: LuckyWheelGift): Gift {
    const { desc: title, award: awards, limitNum } = gift.getTemplate();
    return {
      ...{ title, awards, price: gift.price, soldOut: !gift.checkLimitBuy() },
      limit: limitNum > 0 ? limitText('本期限購', limitNum - gift.count, limitNum) : '',
    };
  }
}
