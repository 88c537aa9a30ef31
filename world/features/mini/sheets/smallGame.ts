import { type RowOf, sheet } from '../../../game/sheet';

const POINTS = 5;
/** The first point of each game, by its type. */
const firsts = { 1: 1001, 2: 2001, 3: 3301, 4: 4001 };

/** The points of the small games, each leading to the next. */
export default sheet<RowOf<'smallGame'>>(
  Object.entries(firsts).flatMap(([type, first]) =>
    Array.from({ length: POINTS }, (_, i) => {
      const id = first + i;
      return { id, type: Number(type), gameId: id, nextId: i + 1 < POINTS ? id + 1 : 0 };
    }),
  ),
  { nextId: 'smallGame' },
);
