import { type RowOf, sheet } from '../../../game/sheet';

const STEPS = 10;

/** The levels of a lent partner: ten at a time. */
export default sheet<RowOf<'dragonWarriorLevel'>>(
  Array.from({ length: STEPS + 1 }, (_, i) => ({
    id: i + 1,
    level: Math.max(1, 10 * i),
    next: i < STEPS ? i + 2 : 0,
    consume: i && 2 * i + 2,
  })),
);
