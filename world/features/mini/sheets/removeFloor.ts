import { type RowOf, sheet } from '../../../game/sheet';

/** Sets of three of each kind, and how many kinds: from 18 tiles to 108. */
const levels = [
  [2, 3],
  [3, 4],
  [4, 5],
  [4, 6],
  [5, 6],
  [3, 12],
];

export default sheet<RowOf<'removeFloor'>>(
  levels.map(([num, kinds], i) => ({ id: 4001 + i, num, types: Array.from({ length: kinds }, (_, k) => k + 1) })),
);
