import { type RowOf, sheet } from '../../../game/sheet';

/** The clues in the order in which they come out, each with its piece of the map. */
export const CLUES = [40000010, 40000020, 40000030, 40000040, 40000050, 40000060, 40000070, 40000080, 40000090];

/** The first pieces lie apart, so that the picture comes together slowly. The last clue tells of the middle. */
const PLACES = [1, 9, 3, 7, 2, 8, 4, 6, 5];

export default sheet<RowOf<'openTreasureQuest'>>(
  CLUES.map((id, i) => ({ id, pos: PLACES[i] })),
  { id: 'quests' },
);
