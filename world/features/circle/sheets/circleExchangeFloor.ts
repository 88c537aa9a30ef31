import { type RowOf, sheet } from '../../../game/sheet';
import { tokens } from '../goods';

/** What must have been spent in all before a floor opens. */
export default sheet<RowOf<'circleExchangeFloor'>>([
  { id: 1 },
  { id: 2, consume: tokens(200) },
  { id: 3, consume: tokens(600) },
  { id: 4, consume: tokens(1500) },
  { id: 5, consume: tokens(3000) },
]);
