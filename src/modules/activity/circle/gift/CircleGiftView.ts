import { ActivityId } from '@/conf/activity/ActivityId';
import type { Shop } from '@/model/meta/shop/Shop';
import { ShopGiftCard } from '../../shared/ShopGiftCard';
import { ShopGiftsView } from '../../shared/ShopGiftsView';

const GIFTS = 152;

class CircleGiftViewItem extends ShopGiftCard {
  protected override readonly events = { buy: 'E_CIRCLE_GIFT_BUY' };
}

/** The packs of the circle. Raises "E_CIRCLE_GIFT_BUY" with the good. */
export class CircleGiftView extends ShopGiftsView {
  constructor() {
    const picture = 'ui/bg/circle/gift.jpg';
    super(ActivityId.CIRCLE_GIFT, { card: CircleGiftViewItem, picture, title: '四時禮包', mark: '時', rule: 8002 });
  }

  protected goodsOf(shop: Shop) {
    return shop.getShowItemList(GIFTS);
  }
}
