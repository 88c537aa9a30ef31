import { type RowOf, sheet } from '../../../game/sheet';

/** The marks of devil stones, by quality and tier. */
export default sheet<RowOf<'devilStoneFactor'>>(
  [2, 3, 4, 5, 6].flatMap((color, i) => [0, 1].map((mixLevel) => ({ color, mixLevel, level: 2 * i + mixLevel + 1 }))),
  {},
  ['color', 'mixLevel'],
);
