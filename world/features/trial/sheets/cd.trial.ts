/*
 * Lists the limits of the trials' counters, each with an id, a name and a maximum. Prices, where
 * given, rise along their list; rows without prices, show or feature simply leave the field out.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2001, name: '競技場挑戰', max: 10, prices: [20, 30, 40, 50], show: true, feature: 10050101 },
  { id: 2041, name: '須臾幻境重置', max: 1, prices: [50, 100], show: true, feature: 10050103 },
  { id: 2051, name: '試煉塔挑戰', max: 10, prices: [20, 40, 60] },
  { id: 2101, name: '組隊獎勵', max: 3, prices: [30, 60] },
  { id: 2102, name: '協助獎勵', max: 6, show: true, feature: 10050106 },
  { id: 2132, name: '銅人巷挑戰', max: 2 },
  { id: 2133, name: '鐵衣樓挑戰', max: 2 },
  { id: 2140, name: '試煉塔產出', max: 1 },
  { id: 2153, name: '層主挑戰', max: 3, prices: [50, 100] },
  { id: 2190, name: '蠱塔', max: 5, prices: [30, 60, 90] },
]);
