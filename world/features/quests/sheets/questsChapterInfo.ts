/*
 * Flattens the lists of quests by chapter into one row per quest, with an order that runs on
 * across chapters. Quest 10000070 opens chapter 3 and gets order 6, after the five quests before
 * it.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * Integer keys are walked in ascending order however they are written. Rows are keyed by questId,
 * so a quest may stand in one chapter only.
 */
const chapters: Record<number, number[]> = {
  1: [10000010, 10000020],
  2: [10000030, 10000040, 10000050],
  3: [10000070, 10000080, 10000090],
  4: [10000100, 10000110, 10006669],
};

/** The main quests of each chapter in reading order. */
export default sheet<RowOf<'questsChapterInfo'>>(
  Object.entries(chapters)
    .flatMap(([chapterId, quests]) => quests.map((questId) => ({ questId, chapterId: +chapterId })))
    .map((row, i) => ({ ...row, order: i + 1 })),
  { questId: 'quests', chapterId: 'questsChapter' },
  ['questId'],
);
