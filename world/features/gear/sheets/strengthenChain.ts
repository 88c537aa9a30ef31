import { type RowOf, sheet } from '../../../game/sheet';

/** What it brings when all six pieces are strengthened that far. */
export default sheet<RowOf<'strengthenChain'>>(
  [5, 10, 20, 30, 40, 50, 60].map((strengthen, i) => ({
    level: i + 1,
    strengthen,
    hp: 200 * (i + 1),
    phyAtt: 20 * (i + 1),
    magAtt: 20 * (i + 1),
  })),
  {},
  ['level'],
);
