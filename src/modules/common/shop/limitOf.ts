import { limitText } from '@/component';
import type { ShopItem } from '@/model/meta/shop/ShopItem';

/** Ever, a day, a week, a month. */
const PERIODS = [1, 2, 3, 4];

/** "今日限購：2/5"; empty for a good without a limit. */
export function limitOf(good: ShopItem): string {
  const { limitBuy, limitType } = good.getTemplate();
  return limitBuy > 0 && PERIODS.includes(limitType) ? limitText(limitType, limitBuy - good.realBought, limitBuy) : '';
}
