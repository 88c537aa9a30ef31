/*
 * Sets how often four festival actions may be done; only fishing lists prices.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2165, name: '節慶釣魚', max: 10, prices: [20, 30, 40] },
  { id: 2166, name: '贈送菜肴', max: 3 },
  { id: 2179, name: '祈福抽籤', max: 1 },
  { id: 2180, name: '賽跑競猜', max: 10 },
]);
