/*
 * Publishes the merchant's goods, whose price and yield are both items.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { mirageGoods } from '../mirageEvents';

export default sheet<RowOf<'xuyuMirageEventShopItem'>>(mirageGoods, { awardItem: 'item', consume: 'item' });
