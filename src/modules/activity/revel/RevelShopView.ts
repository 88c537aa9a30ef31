import { type Gift, GiftCard, GiftGrid, limitText, SheetHeight } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import type { Shop } from '@/model/meta/shop/Shop';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { follow } from '@/model/meta/Updater';
import { RevelPageView } from './RevelPageView';
import type layout from './RevelShopView.layout';

class RevelShopViewItem extends GiftCard<ShopItem> {
  protected override readonly events = { buy: 'E_REVEL_ON_BUY' };

  protected describe(good: ShopItem): Gift {
    const { name, awardItem, otherAwards, consumeItem, costPrice, limitBuy, limitType } = good.getTemplate();
    const price = consumeItem ?? good.getTemplate().getPayItemTemplate();
    return {
      title: name || (GameConfig.getItemTemplate(awardItem?.id ?? 0)?.name ?? ''),
      awards: [...(awardItem ? [awardItem] : []), ...otherAwards],
      price,
      limit: limitBuy > 0 ? limitText(limitType, limitBuy - good.realBought, limitBuy) : '',
      tag: consumeItem && costPrice ? `${Math.round((consumeItem.num / costPrice) * 10)}折` : '',
      soldOut: !good.checkLimitBuy(),
    };
  }
}

export interface RevelShopView extends Named<typeof layout> {}

/** What the stage's shop sells: packs for goods and for money, and one for nothing. */
export class RevelShopView extends RevelPageView {
  private readonly grid = new GiftGrid(RevelShopViewItem);
  private shop: Shop | null = null;

  override createChildren(): void {
    super.createChildren();
    this.goodsBox.addChild(this.grid);
    this.addChild(new SheetHeight(this.grid));
  }

  setData(shop: Shop | null): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    this.draw();
  }

  private draw(): void {
    this.grid.array = this.shop?.getShowItemList() ?? [];
  }
}
