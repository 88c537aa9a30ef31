import { type RowOf, sheet } from '../../../game/sheet';
import { TOP_STAR } from '../antiques';

/** The step from each star to the next one. */
export default sheet<RowOf<'collectionStar'>>(
  [2, 3, 4, 5, 6].flatMap((color) =>
    Array.from({ length: TOP_STAR }, (_, star) => ({
      color,
      star,
      exp: 5 * color * (star + 1),
      upgradeNum: 5 * (star + 1),
      consumeItems: [{ id: 10100121, num: 10 * color * (star + 1) }],
    })),
  ),
  { consumeItems: 'item' },
  ['color', 'star'],
);
