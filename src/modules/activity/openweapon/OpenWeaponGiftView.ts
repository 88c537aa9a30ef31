import { GameData } from '@/model/meta/GameData';
import type { Shop } from '@/model/meta/shop/Shop';
import { follow } from '@/model/meta/Updater';
import { GiftShopView } from '../GiftShopView';
import { ShopGiftCard } from '../ShopGiftCard';

const ACTIVITY = 3026;
const PACKS = 151;

class OpenWeaponGiftViewItem extends ShopGiftCard {}

/** The packs of the hunt. Raises "E_BUY" with the good. */
export class OpenWeaponGiftView extends GiftShopView {
  private shop: Shop | null = null;

  constructor() {
    super({ card: OpenWeaponGiftViewItem, picture: 'ui/bg/head/open_weapon_gift.jpg', title: '開鋒禮包', mark: '禮' });
  }

  setData(shop: Shop | null): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    if (shop) this.draw();
  }

  private draw(): void {
    this.setActivity(GameData.activityData.getActivity(ACTIVITY));
    this.setGifts(
      this.shop?.getShowItemList(PACKS) ?? [],
      (a, b) => a.getTemplate().order - b.getTemplate().order || a.templateId - b.templateId,
    );
  }
}
