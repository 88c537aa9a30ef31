import { type RowOf, sheet } from '../game/sheet';

/** Side lines of the story, by the first quest of each. */
export default sheet<RowOf<'questsSeeInfo'>>(
  [
    { id: 1, name: '鵝的賬本', chapterId: 1, seeId: 20000010, items: [{ id: 10100001, num: 20 }] },
    { id: 2, name: '半件蓑衣', chapterId: 1, seeId: 20000020, passive: 2, items: [{ id: 10100001, num: 20 }] },
    { id: 3, name: '趁手的傢伙', chapterId: 1, seeId: 20000030, conceal: true, items: [{ id: 10100001, num: 50 }] },
  ],
  { chapterId: 'questsChapter', seeId: 'quests', items: 'item' },
);
