import { type RowOf, sheet } from '../../../game/sheet';

/** Young servers, and those that are older than a month. */
export default sheet<RowOf<'mergeLotteryGroup'>>([
  { id: 1, openDay: { floor: 1, ceil: 30 } },
  { id: 2, openDay: { floor: 31, ceil: -1 } },
]);
