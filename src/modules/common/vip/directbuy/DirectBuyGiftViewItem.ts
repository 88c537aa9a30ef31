import { type Gift, GiftCard, limitText } from '@/component';
import type { ShopItem } from '@/model/meta/shop/ShopItem';

/** A pack of shop 1. Raises "E_BUY" with its good. */
export class DirectBuyGiftViewItem extends GiftCard<ShopItem> {
  protected describe(good: ShopItem): Gift {
    const { desc, otherAwards, limitBuy, limitType } = good.getTemplate();
    this.button.name = `pack${good.templateId}`;
    return {
      title: desc,
      awards: otherAwards,
      price: good.getTemplate().getPayItemTemplate(),
      limit: limitText(limitType, limitBuy - good.realBought, limitBuy),
      soldOut: !good.checkLimitBuy(),
    };
  }
}
