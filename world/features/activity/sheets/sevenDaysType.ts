import { type RowOf, sheet } from '../../../game/sheet';

/** The second one is for roles that are older. */
export default sheet<RowOf<'sevenDaysType'>>([
  { id: 1, limitDayEnd: 7 },
  { id: 2, limitDayEnd: 400 },
]);
