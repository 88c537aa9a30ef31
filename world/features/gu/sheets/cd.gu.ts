/*
 * Rows of the cd table, each with its max; only 2154 carries prices, two of them.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2154, name: '蠱母培育', max: 3, prices: [50, 100] },
  { id: 2155, name: '傳聞卷軸', max: 3 },
  { id: 2175, name: '蠱母照料', max: 10 },
  { id: 2157, name: '靈蠱洗髓', max: 10 },
]);
