/*
 * Holds a single `feature` row, id 9902, with its order.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([{ id: 9902, name: '未成年遊戲時段', order: 1750 }]);
