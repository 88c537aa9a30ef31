import { type RowOf, sheet } from '../../../game/sheet';

/** Cells of the floors, from the lowest to the top. */
const CELLS = [5, 5, 4, 4, 3, 3];

export default sheet<RowOf<'devilMirageFloor'>>(
  [1, 2, 3].flatMap((type) =>
    CELLS.map((cellNum, i) => ({
      id: 100 * type + i + 1,
      type,
      floor: i + 1,
      cellNum,
      consume: { id: 34000002, num: 2 * type + i },
    })),
  ),
  { consume: 'item' },
);
