import { type RowOf, sheet } from '../../../game/sheet';

/** What the hidden achievements of all players together bring. */
export default sheet<RowOf<'achieveHideTotalAward'>>(
  [{ id: 1, playerCount: 2, achieveCount: 1, awards: [{ id: 10100001, num: 100 }] }],
  { awards: 'item' },
);
