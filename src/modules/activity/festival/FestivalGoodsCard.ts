import { GoodsCard, limitText, type Ware } from '@/component';
import { AwardItem } from '@/conf/item/AwardItem';
import type { FestivalShopItem } from '@/model/meta/festival/FestivalShopItem';

/** A good of the festival's merchant or of the race's shop. Raises "E_BUY" with it. */
export class FestivalGoodsCard extends GoodsCard<FestivalShopItem> {
  protected describe(good: FestivalShopItem): Ware {
    const { awardItem, consumeItem, limitBuy, bought, isUnlimited } = good;
    return {
      award: AwardItem.create(awardItem),
      price: consumeItem,
      limit: isUnlimited ? '' : limitText('限購', limitBuy - bought, limitBuy),
      soldOut: !good.checkLimitBuyNum(),
    };
  }
}
