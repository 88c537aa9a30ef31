/*
 * Adds two cd rows, each with a max and three rising prices.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2091, name: '妖王挑戰', max: 5, prices: [30, 60, 90] },
  { id: 2092, name: '妖王強攻', max: 2, prices: [50, 100, 150] },
]);
