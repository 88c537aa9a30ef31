import { type RowOf, sheet } from '../../../game/sheet';

/** The hero's three weapons, and what enemies fire: one pattern, or two together. */
export default sheet<RowOf<'airwarEffectGroup'>>([
  { id: 1, effects: [1] },
  { id: 2, effects: [2] },
  { id: 3, effects: [3, 4] },
  ...[1, 2, 3, 4, 5, 6, 7].map((type) => ({ id: 10 + type, effects: [type] })),
  { id: 21, effects: [5, 7] },
  { id: 22, effects: [2, 4] },
  { id: 23, effects: [5, 6] },
]);
