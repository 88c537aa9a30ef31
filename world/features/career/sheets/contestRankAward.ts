/*
 * Crosses three contest types with five rank bands to make the award rows.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const [TOKEN, JADE] = [32600001, 10100001];

/** From the best band down. The last one takes in all others. */
const bands: [name: string, from: number, to: number, tokens: number, jade: number, ...more: [number, number][]][] = [
  ['魁首', 0, 0.05, 300, 800, [30200002, 1], [32400012, 10], [34700001, 3]],
  ['高手', 0.05, 0.12, 200, 500, [32400012, 5], [34700001, 2]],
  ['好手', 0.12, 0.2, 150, 300, [32400011, 5]],
  ['熟手', 0.2, 0.25, 100, 200, [32000002, 5]],
  ['新秀', 0.25, -1, 60, 100],
];

/**
 * The third band of type 2 gets the id 2 * 10 + 2 + 1 = 23. Each band starts where the one before
 * ends, so there are no gaps, and -1 leaves the last one open.
 */
export default sheet<RowOf<'contestRankAward'>>(
  [1, 2, 3].flatMap((type) =>
    bands.map(
      ([name, from, to, tokens, jade, ...more], i): RowOf<'contestRankAward'> => ({
        id: type * 10 + i + 1,
        type,
        order: i + 1,
        name,
        rankPercent: [from, to],
        awardItems: [...more, [TOKEN, tokens], [JADE, jade]].map(([id, num]) => ({ id, num })),
      }),
    ),
  ),
  { awardItems: 'item' },
);
