import { type RowOf, sheet } from '../../../game/sheet';

/** What each level of all achievements takes and brings. */
export default sheet<RowOf<'achieveLevel'>>(
  Array.from({ length: 10 }, (_, i) => ({
    level: i + 1,
    exp: 10 * i,
    awards: i % 2 ? [{ id: 10100001, num: 20 * i }] : [],
  })),
  { awards: 'item' },
  ['level'],
);
