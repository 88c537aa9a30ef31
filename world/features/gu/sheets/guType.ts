/*
 * Names the four types, under the numbers that the kinds use.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'guType'>>([
  { id: 1, name: '甲蟲' },
  { id: 2, name: '鱗翅' },
  { id: 3, name: '百足' },
  { id: 4, name: '絲蟲' },
]);
