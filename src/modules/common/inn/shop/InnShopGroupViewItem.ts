import { GoodsCard, limitText, type Ware } from '@/component';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { GameResource } from '@/utils/GameResource';

const FISHING_SHOPS = [1501, 1502];
const FISHING_LEVEL = 1501;
/** A limit that no day or week renews: here the merchant does, with each new load. */
const UNTIL_RENEWED = 1;

/** One of the merchant's goods. */
export class InnShopGroupViewItem extends GoodsCard<ShopItem> {
  protected describe(good: ShopItem): Ware {
    const { awardItem, consumeItem, limitBuy, limitType } = good.getTemplate();
    const kind = limitType === UNTIL_RENEWED ? '限購' : limitType;
    return {
      award: awardItem!,
      price: consumeItem,
      limit: limitBuy > 0 ? limitText(kind, limitBuy - good.realBought, limitBuy) : '',
      locked: !good.checkShopTypeLimit() && (checkLimitDesc(good) || true),
      soldOut: !good.checkLimitBuy(),
    };
  }
}

/** What a buyer lacks. Only the shops of fishing say so. */
function checkLimitDesc(good: ShopItem): string {
  const { type, limitReq } = good.getTemplate();
  if (!FISHING_SHOPS.includes(type)) return '';
  const level = limitReq.find((requirement) => requirement.type === FISHING_LEVEL)?.params[0];
  return GameResource.fill('釣魚等級{0}{1}可購買', level, GameResource.NEWLINE);
}
