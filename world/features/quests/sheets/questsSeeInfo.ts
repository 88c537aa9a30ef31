import { sheet } from '../../../game/sheet';
import type { EntryRow } from '../quests';

/** Side lines of the story, by the first quest of each. */
export default sheet<EntryRow>(
  [
    { id: 1, name: '鵝的賬本', chapterId: 1, seeId: 20000010, after: 10000040, items: [{ id: 10100001, num: 20 }] },
    {
      id: 2,
      name: '半件蓑衣',
      chapterId: 1,
      seeId: 20000020,
      after: 10000110,
      passive: 2,
      items: [{ id: 10100001, num: 20 }],
    },
    {
      id: 3,
      name: '趁手的傢伙',
      chapterId: 1,
      seeId: 20000030,
      after: 10000080,
      conceal: true,
      items: [{ id: 10100001, num: 50 }],
    },
  ],
  { chapterId: 'questsChapter', seeId: 'quests', after: 'quests', items: 'item' },
);
