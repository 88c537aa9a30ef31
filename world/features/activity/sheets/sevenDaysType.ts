import { type RowOf, sheet } from '../../../game/sheet';

/** The second one is for a role that has played for 40 days: its seven days are half over. */
export default sheet<RowOf<'sevenDaysType'>>([
  { id: 1, limitDayEnd: 7 },
  { id: 2, limitDayEnd: 45 },
]);
