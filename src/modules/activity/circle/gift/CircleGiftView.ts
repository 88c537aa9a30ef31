import { GameData } from '@/model/meta/GameData';
import type { Shop } from '@/model/meta/shop/Shop';
import { follow } from '@/model/meta/Updater';
import { GiftShopView } from '../../GiftShopView';
import { ShopGiftCard } from '../../ShopGiftCard';

const ACTIVITY = 3031;
const GIFTS = 152;

class CircleGiftViewItem extends ShopGiftCard {
  protected override readonly events = { buy: 'E_CIRCLE_GIFT_BUY' };
}

/** The packs of the circle. Raises "E_CIRCLE_GIFT_BUY" with the good. */
export class CircleGiftView extends GiftShopView {
  private shop: Shop | null = null;

  constructor() {
    super({ card: CircleGiftViewItem, picture: 'ui/bg/circle/gift.jpg', title: '輪轉禮包', mark: '輪', rule: 8002 });
  }

  setData(shop: Shop | null): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    if (shop) this.draw();
  }

  private draw(): void {
    this.setActivity(GameData.activityData.getActivity(ACTIVITY));
    this.setGifts(
      this.shop?.getShowItemList(GIFTS, false) ?? [],
      (a, b) => a.getTemplate().order - b.getTemplate().order || a.templateId - b.templateId,
    );
  }
}
