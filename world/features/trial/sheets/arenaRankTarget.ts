import { type RowOf, sheet } from '../../../game/sheet';

/** Paid once for a best rank, in the arena (type 1) and across servers. The easiest comes first. */
export default sheet<RowOf<'arenaRankTarget'>>(
  [1, 2].flatMap((type) =>
    [-1, 50, 30, 20, 10, 3, 1].map((ceilRank, i) => ({
      id: type * 100 + i + 1,
      type,
      ceilRank,
      awards: [
        { id: 10100001, num: 50 * (i + 1) * type },
        { id: 10100051, num: 100 * (i + 1) * type },
      ],
    })),
  ),
  { awards: 'item' },
);
