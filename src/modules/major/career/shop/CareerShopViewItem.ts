import { GoodsCard, limitText, type Ware } from '@/component';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { GameResource } from '@/utils/GameResource';

/** The kind of requirement that each shop tells of, and the career's level in its words. */
const FISHING: [number, string] = [1501, '釣魚等級{0}{1}可購買'];
const HUNTING: [number, string] = [1601, '狩獵等級{0}{1}可購買'];
const FARMING: [number, string] = [1801, '農夫等級{0}{1}可購買'];
const requirements: Record<number, [kind: number, text: string]> = {
  1501: FISHING,
  1502: FISHING,
  1601: HUNTING,
  1602: HUNTING,
  1801: FARMING,
  1901: FARMING,
  1902: FARMING,
};

/** What a buyer must have reached. The card breaks the line in it; a tip doesn't. */
export function checkLimitDesc({
  type,
  limitReq,
}: {
  type: number;
  limitReq: { type: number; params: string[] }[];
}): string {
  const [kind, text] = requirements[type] ?? [];
  if (!text) return '';
  const level = limitReq.find((entry) => entry.type === kind)?.params[0] ?? 0;
  return GameResource.fill(text, level, GameResource.NEWLINE);
}

/** A good of a career's trader. */
export class CareerShopViewItem extends GoodsCard<ShopItem> {
  protected describe(good: ShopItem): Ware {
    const template = good.getTemplate();
    const { awardItem, consumeItem, limitBuy, limitType } = template;
    return {
      award: awardItem!,
      price: consumeItem,
      limit: limitBuy > 0 ? limitText(limitType, limitBuy - good.realBought, limitBuy) : '',
      locked: !good.checkShopTypeLimit() && (checkLimitDesc(template) || true),
      soldOut: !good.checkLimitBuy(),
    };
  }
}
