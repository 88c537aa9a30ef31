/*
 * Defines the counter that each tracking quest spends from.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2114, name: '禦靈尋蹤', max: 3, prices: [50, 100, 150], show: true, feature: 1900105 },
]);
