import { type RowOf, sheet } from '../../../game/sheet';

/** Young servers, and those that are older than a month. */
export default sheet<RowOf<'mergeLoginGroup'>>([
  { id: 1, count: { floor: 1, ceil: -1 }, openDay: { floor: 1, ceil: 30 } },
  { id: 2, count: { floor: 1, ceil: -1 }, openDay: { floor: 31, ceil: -1 } },
]);
