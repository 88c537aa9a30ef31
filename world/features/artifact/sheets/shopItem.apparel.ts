import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { apparels } from '../apparels';

const [EVER, MONTH] = [1, 4];
const MATERIAL_PRICE = 200;

/** The looks that no suit brings, and what advances each of all. */
export default sheet<RowOf<'shopItem'>>([
  ...apparels
    .filter(({ id }) => id > 1004)
    .map(({ itemId, color }, i) => ({
      id: 2201001 + i,
      type: 2201,
      order: i + 1,
      awardItem: { id: itemId, num: 1 },
      consumeItem: { id: JADE, num: 600 * color },
      limitBuy: 1,
      limitType: EVER,
    })),
  ...apparels.map(({ materialId }, i) => ({
    id: 2202001 + i,
    type: 2202,
    order: i + 1,
    awardItem: { id: materialId, num: 1 },
    consumeItem: { id: JADE, num: MATERIAL_PRICE },
    limitBuy: 30,
    limitType: MONTH,
  })),
]);
