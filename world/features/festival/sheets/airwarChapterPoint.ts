import { type RowOf, sheet } from '../../../game/sheet';

const FIRSTS = [1001, 2001];
const POINTS = 3;

/** The points of the air war. Some of their ids are those of the first small game, too. */
export default sheet<RowOf<'airwarChapterPoint'>>(
  FIRSTS.flatMap((first, i) =>
    Array.from({ length: POINTS }, (_, k) => ({
      id: first + k,
      chapter: i + 1,
      order: k + 1,
      next: k + 1 < POINTS ? first + k + 1 : (FIRSTS[i + 1] ?? 0),
    })),
  ),
  { next: 'airwarChapterPoint', chapter: 'airwarChapter' },
);
