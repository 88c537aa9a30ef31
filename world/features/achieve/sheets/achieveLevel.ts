import { type RowOf, sheet } from '../../../game/sheet';

/** What each level of all achievements takes and brings. */
export default sheet<RowOf<'achieveLevel'>>(
  Array.from({ length: 20 }, (_, i) => ({
    level: i + 1,
    exp: 30 * i,
    awards:
      i % 2
        ? [
            { id: 10100001, num: 20 * i },
            { id: 34000020, num: 2 * i },
          ]
        : [],
  })),
  { awards: 'item' },
  ['level'],
);
