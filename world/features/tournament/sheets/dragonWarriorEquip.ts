import { type RowOf, sheet } from '../../../game/sheet';

/** The equipment of lent partners. Every other level brings pieces of the next grade, and with them the next chain. */
export default sheet<RowOf<'dragonWarriorEquip'>>(
  Array.from({ length: 11 }, (_, level) => ({ level, grade: 1 + Math.floor(level / 2), consume: level && 3 + level })),
  {},
  ['level'],
);
