import { type RowOf, sheet } from '../../../game/sheet';

/** Taps that the operator counts: the navigation bar, the main quest, a line of the branch panel, the month card. */
export default sheet<RowOf<'logClickType'>>([
  { id: 1, checkTime: 5 },
  { id: 3, checkTime: 5 },
  { id: 4, checkTime: 5 },
  { id: 11, checkTime: 5 },
  { id: 12, checkTime: 5 },
]);
