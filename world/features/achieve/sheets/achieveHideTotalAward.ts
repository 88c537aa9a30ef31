import { type RowOf, sheet } from '../../../game/sheet';

/** What the hidden achievements of all players together bring. */
export default sheet<RowOf<'achieveHideTotalAward'>>(
  [
    { id: 1, playerCount: 20, achieveCount: 2, awards: [{ id: 10100001, num: 100 }] },
    { id: 2, playerCount: 50, achieveCount: 4, awards: [{ id: 34000021, num: 2 }] },
  ],
  { awards: 'item' },
);
