import { type RowOf, sheet } from '../../../game/sheet';

/** Chapters of the story. */
export default sheet<RowOf<'questsChapter'>>(
  [
    { id: 1, name: '渡口無燈', awards: [{ id: 10100001, num: 100 }] },
    { id: 2, name: '下一程', awards: [{ id: 10100001, num: 100 }] },
  ],
  { awards: 'item' },
);
