/*
 * Sets the limits of the career and contest counters. Only vitality has an interval, ten minutes;
 * the three counters for farm visits have no `prices`, while the others list rising ones.
 */
import { MINUTE } from '@/utils/spans';
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2002, name: '活力', max: 100, interval: 10 * MINUTE, prices: [20, 30, 40, 50] },
  { id: 2003, name: '大賽釣魚', max: 10, prices: [20, 30, 40] },
  { id: 2004, name: '大賽打獵', max: 10, prices: [20, 30, 40] },
  { id: 2008, name: '大賽翻牌', max: 5, prices: [20, 30, 40] },
  { id: 2142, name: '大賽一筆畫', max: 5, prices: [20, 30, 40] },
  { id: 2172, name: '大賽拼圖', max: 5, prices: [20, 30, 40] },
  { id: 2174, name: '偷取作物', max: 10 },
  { id: 2177, name: '照料作物', max: 20 },
  { id: 2176, name: '鄰田刷新', max: 10 },
]);
