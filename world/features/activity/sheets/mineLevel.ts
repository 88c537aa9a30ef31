import { type RowOf, sheet } from '../../../game/sheet';

const COUNTS = [0, 5, 15, 30, 55, 90, 140, 210, 300, 420];
/** Stones of a dig on the lowest level. */
const FIRST = 10;

/** A miner's levels: each further one brings a fifth more. */
export default sheet<RowOf<'mineLevel'>>(
  COUNTS.map((count, level) => ({
    level,
    count,
    ratio: 20 * level,
    stone: { floor: FIRST + 2 * level - 2, ceil: FIRST + 2 * level + 2 },
  })),
  {},
  ['level'],
);
