import { type RowOf, sheet } from '../../../game/sheet';

const LEVELS = 10;

/** `exp` is all that the player must have gathered by then. */
export default sheet<RowOf<'collectionLevel'>>(
  Array.from({ length: LEVELS }, (_, i) => ({
    level: i + 1,
    exp: 30 * (i + 1) * (i + 2),
    awardList: [
      { id: 10100001, num: 50 * (i + 1) },
      { id: 70800001 + Math.floor(i / 4), num: 5 },
      { id: 10100121, num: 40 * (i + 1) },
    ],
  })),
  { awardList: 'item' },
  ['level'],
);
