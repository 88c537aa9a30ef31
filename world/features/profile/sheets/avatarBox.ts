import { type RowOf, sheet } from '../../../game/sheet';

/** Frames of portraits: what unlocks them for a time, and what for good. */
export default sheet<RowOf<'avatarBox'>>(
  [1, 2, 3, 4, 5, 6, 7, 8].map((n) => ({
    id: 1000 + n,
    cards: [31900000 + n],
    oldId: 31920000 + n,
    icon: `${1000 + n}`,
  })),
  { cards: 'item', oldId: 'item' },
);
