import { type RowOf, sheet } from '../../../game/sheet';

const FIVE = [1, 2, 3, 4, 5];

/** Five positions for each element, which come with every third level. */
export default sheet<RowOf<'resonate'>>(
  FIVE.flatMap((type) =>
    FIVE.map((pos) => ({
      id: 10 * type + pos,
      type,
      pos,
      level: 3 * type,
      hp: 200,
      att: 20,
      phyDef: 10,
      magDef: 10,
      ownRate: 0.5,
    })),
  ),
  { type: 'warriorElement' },
);
