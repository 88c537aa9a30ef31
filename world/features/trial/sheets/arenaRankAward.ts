import { type RowOf, sheet } from '../../../game/sheet';

const bands: [floorRank: number, ceilRank: number, level: number, star: number][] = [
  [1, 1, 6, 5],
  [2, 3, 5, 4],
  [4, 10, 4, 4],
  [11, 20, 3, 5],
  [21, 30, 3, 3],
  [31, 50, 2, 2],
  [51, -1, 1, 0],
];

/** What each band of ranks gets a day (group 1) and a week (group 2), in the arena (type 1) and across servers. */
export default sheet<RowOf<'arenaRankAward'>>(
  [1, 2].flatMap((type) =>
    [1, 2].flatMap((group) =>
      bands.map(([floorRank, ceilRank, level, star], i) => {
        const worth = (bands.length - i) * type * (group === 1 ? 1 : 5);
        return {
          id: type * 1000 + group * 100 + i + 1,
          type,
          group,
          floorRank,
          ceilRank,
          level,
          star,
          awards: [
            { id: 10100001, num: 20 * worth },
            { id: 10100051, num: 30 * worth },
            { id: 10100011, num: 2000 * worth },
          ],
        };
      }),
    ),
  ),
  { level: 'arenaRankLevel', awards: 'item' },
);
