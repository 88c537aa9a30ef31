import { type RowOf, sheet } from '../../../game/sheet';
import { TOP_STAR } from '../antiques';

/** Each star, with the step to the next one: none from the top. */
export default sheet<RowOf<'collectionStar'>>(
  [2, 3, 4, 5, 6].flatMap((color) =>
    Array.from({ length: TOP_STAR + 1 }, (_, star) => {
      const next = star < TOP_STAR ? star + 1 : 0;
      return {
        color,
        star,
        exp: 5 * color * next,
        upgradeNum: 5 * next,
        consumeItems: next ? [{ id: 10100121, num: 10 * color * next }] : [],
      };
    }),
  ),
  { consumeItems: 'item' },
  ['color', 'star'],
);
