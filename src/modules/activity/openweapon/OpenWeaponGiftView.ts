import { ActivityId } from '@/conf/activity/ActivityId';
import type { Shop } from '@/model/meta/shop/Shop';
import { ShopGiftCard } from '../shared/ShopGiftCard';
import { ShopGiftsView } from '../shared/ShopGiftsView';

const PACKS = 151;

class OpenWeaponGiftViewItem extends ShopGiftCard {}

/** The packs of the hunt. Raises "E_BUY" with the good. */
export class OpenWeaponGiftView extends ShopGiftsView {
  constructor() {
    const picture = 'ui/bg/head/open_weapon_gift.jpg';
    super(ActivityId.OPEN_WEAPON, { card: OpenWeaponGiftViewItem, picture, title: '開鋒禮包', mark: '禮' });
  }

  protected goodsOf(shop: Shop) {
    return shop.getShowItemList(PACKS);
  }
}
