/*
 * Lists the cards for each tracking level. Order matters: endQuest gives the first item two times
 * of three and draws the third time from the rest.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { BLOSSOM, EXPERIENCE, FOREST_MAP, MARROW, MARSH_MAP } from '../kinds';

const goods = (...pairs: [id: number, num: number][]) => pairs.map(([id, num]) => ({ id, num }));

/** What the cards of a tracking quest hold. */
export default sheet<RowOf<'elfTreasureLevelShow'>>(
  [
    { id: 1, level: 0, showAwards: goods([FOREST_MAP, 1], [EXPERIENCE, 500], [MARROW, 5]) },
    { id: 2, level: 1, showAwards: goods([MARSH_MAP, 1], [FOREST_MAP, 1], [EXPERIENCE, 1500], [BLOSSOM, 5]) },
  ],
  { showAwards: 'item' },
);
