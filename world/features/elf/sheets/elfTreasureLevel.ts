import { type RowOf, sheet } from '../../../game/sheet';

/** The quests that lead from each level of tracking to the next. */
export default sheet<RowOf<'elfTreasureLevel'>>(
  [57000010, 57000020, 57000030].map((quests, i) => ({ id: i + 1, level: 0, quests })),
  { quests: 'quests' },
);
