import { type Gift, GiftCard, limitText } from '@/component';
import { GameData } from '@/model/meta/GameData';
import type { Shop } from '@/model/meta/shop/Shop';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { follow } from '@/model/meta/Updater';
import { GiftShopView } from '../../GiftShopView';

const ACTIVITY = 3031;
const GIFTS = 152;

export class CircleGiftViewItem extends GiftCard<ShopItem> {
  protected override readonly events = { buy: 'E_CIRCLE_GIFT_BUY' };

  protected describe(item: ShopItem): Gift {
    const template = item.getTemplate();
    const { name: title, awardItem, otherAwards, limitBuy, limitType, consumeItem } = template;
    return {
      title,
      awards: [...(awardItem ? [awardItem] : []), ...otherAwards],
      price: template.getPayItemTemplate() ?? consumeItem,
      limit:
        limitBuy > 0
          ? limitText(limitType === 1 ? '本期限購' : limitType, limitBuy - item.realBought, limitBuy)
          : '不限購',
      soldOut: !item.checkLimitBuy(),
    };
  }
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
