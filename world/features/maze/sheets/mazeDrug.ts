/*
 * Gives the two amounts healed, which the item texts repeat.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'mazeDrug'>>([
  { id: 1, hpValue: 3000 },
  { id: 2, hpPercent: 30 },
]);
