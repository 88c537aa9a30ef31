import { GoodsCard, type Ware } from '@/component';
import type { ShopItemTemplate } from '@/conf/shop/shop';
import { buyerText } from '@/model/meta/shop/buyerText';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { limitOf } from './limitOf';

/** "8折", of a good that costs less than it once did. */
function discountOf({ consumeItem, costPrice }: ShopItemTemplate): string {
  const price = consumeItem?.num ?? 0;
  return price > 0 && price < costPrice ? `${Math.ceil((price * 100) / costPrice) / 10}折` : '';
}

/** A good on the market's shelves. */
export class ShopGroupViewItem extends GoodsCard<ShopItem> {
  protected describe(good: ShopItem): Ware {
    const template = good.getTemplate();
    this.button.name = `good${template.id}`;
    return {
      award: template.awardItem!,
      price: template.consumeItem,
      limit: limitOf(good),
      discount: discountOf(template),
      dot: good.isFree() || ((good.fresh || good.marked || template.redPoint) && good.canBuy()),
      soldOut: !good.checkLimitBuy(),
      locked: !good.checkShopTypeLimit() && (buyerText(template) || true),
    };
  }
}
