import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

/** The stages of the permit. The price comes back in jade. */
export default sheet<RowOf<'shopItem'>>([
  { id: 50181, name: '歷練令·第1階', type: 1, payId: 5, limitBuy: 1, awardItem: { id: JADE, num: 150 } },
  { id: 50182, name: '歷練令·第2階', type: 1, payId: 6, limitBuy: 1, awardItem: { id: JADE, num: 290 } },
  { id: 50183, name: '歷練令·第3階', type: 1, payId: 8, limitBuy: 1, awardItem: { id: JADE, num: 490 } },
]);
