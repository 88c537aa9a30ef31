import { type RowOf, sheet } from '../../../game/sheet';

/** The points of the air war. Their ids are those of the first small game, too. */
export default sheet<RowOf<'airwarChapterPoint'>>(
  [
    { id: 1001, order: 1, next: 1002 },
    { id: 1002, order: 2, next: 1003 },
    { id: 1003, order: 3, next: 2001 },
    { id: 2001, order: 4 },
  ],
  { next: 'airwarChapterPoint' },
);
