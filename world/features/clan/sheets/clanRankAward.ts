import { type RowOf, sheet } from '../../../game/sheet';

const [MERIT, JADE, COPPER] = [10100061, 10100001, 10100011];

/** What a clan's place at the end of the day brings each of its members. */
export default sheet<RowOf<'clanRankAward'>>(
  (
    [
      [1, 1, 200, 600],
      [2, 2, 150, 500],
      [3, 3, 120, 400],
      [4, 10, 80, 300],
      [11, 20, 50, 200],
      [21, 50, 30, 100],
    ] as const
  ).map(([rankStart, rankEnd, jade, merit], i) => ({
    id: i + 1,
    rankStart,
    rankEnd,
    awards: [
      { id: JADE, num: jade },
      { id: MERIT, num: merit },
      { id: COPPER, num: 50 * merit },
    ],
  })),
  { awards: 'item' },
);
