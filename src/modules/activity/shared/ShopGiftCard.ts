import { type Gift, GiftCard, limitText } from '@/component';
import type { ShopItem } from '@/model/meta/shop/ShopItem';

/** A pack that is a good of the shop. Its first kind of limit lasts for the run of its event. */
export abstract class ShopGiftCard extends GiftCard<ShopItem> {
  protected describe(item: ShopItem): Gift {
    const template = item.getTemplate();
    const { name, desc, awardItem, otherAwards, limitBuy, limitType, consumeItem } = template;
    return {
      title: desc || name,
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
