import { type RowOf, sheet } from '../../../game/sheet';

/** The marks of devil stones, by quality and tier, from the faintest on. */
const marks = [
  [2, 0],
  [3, 0],
  [4, 0],
  [5, 0],
  [6, 0],
  [5, 1],
  [5, 2],
];

export default sheet<RowOf<'devilStoneFactor'>>(
  marks.map(([color, mixLevel], i) => ({ color, mixLevel, level: i + 1 })),
  {},
  ['color', 'mixLevel'],
);
