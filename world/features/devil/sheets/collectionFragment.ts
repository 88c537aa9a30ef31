import { type RowOf, sheet } from '../../../game/sheet';

/** What one fragment of an antique leaves when it is recycled, by its quality. */
export default sheet<RowOf<'collectionFragment'>>(
  [1, 2, 3, 4, 5, 6].map((color) => ({ color, stoneNum: color })),
  {},
  ['color'],
);
