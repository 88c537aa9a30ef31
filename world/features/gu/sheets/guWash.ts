import { type RowOf, sheet } from '../../../game/sheet';
import { MUTATIONS, TALENTS } from '../kinds';

/** Where the green, blue, purple and orange bands begin. Each talent asks for a little more. */
const FLOORS = [0, 35, 60, 80];
const FIRST_PLATE = 2;

export default sheet<RowOf<'guWash'>>(
  [3, 4, 5].flatMap((color) =>
    MUTATIONS.flatMap((type) =>
      TALENTS.flatMap((level) =>
        FLOORS.map((first, i) => {
          const floor = first && first + 2 * (level - 1);
          const next = FLOORS[i + 1];
          const id = ((color * 10 + type) * 10 + level) * 10 + i;
          const section = { floor, ceil: next ? next + 2 * (level - 1) : -1 };
          return { id, color, type, level, bgColor: FIRST_PLATE + i, section };
        }),
      ),
    ),
  ),
  { color: 'color' },
);
