import { type RowOf, sheet } from '../../../game/sheet';

/** What a number of videos brings, by the player's level. */
export default sheet<RowOf<'movieGiftCount'>>(
  [
    { id: 1, level: 1, count: 3, awards: [{ id: 10100001, num: 50 }] },
    { id: 2, level: 40, count: 3, awards: [{ id: 10100001, num: 100 }] },
  ],
  { awards: 'item' },
);
