import { type Gift, GiftCard, limitText } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import type { MerchantGift } from '@/model/meta/festival/Merchant';

/** One of the merchant's wares. */
export class FestivalMerchantViewItem extends GiftCard<MerchantGift> {
  protected override readonly events = { buy: 'E_MERCHANT_EXCHANGE', locked: 'E_MERCHANT_LOCKED' };

  constructor() {
    super('small');
  }

  protected describe(gift: MerchantGift): Gift {
    const { name, awardItem, consume, limit, left, hasBuyCount, isUnlock, hasEnoughConsume: dot } = gift;
    return {
      title: name,
      awards: awardItem ? AwardItem.generate([awardItem]) : [],
      price: consume,
      limit: limit > 0 ? limitText('限兌', left, limit) : '不限次數',
      soldOut: !hasBuyCount,
      locked: !isUnlock,
      dot,
    };
  }
}
