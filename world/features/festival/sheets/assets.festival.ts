import { type RowOf, sheet } from '../../../game/sheet';

/** The beasts of the new year, each in its own coat. */
export default sheet<RowOf<'assets'>>(
  [1, 2, 3, 4, 5].map((coat) => ({ id: 625100 + coat, url: `nian_${coat}`, bones: true })),
);
