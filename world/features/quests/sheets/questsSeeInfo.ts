import { sheet } from '../../../game/sheet';
import type { EntryRow } from '../quests';

/** Lines that follow the story's end, and that a practised role has behind it. */
const lived = {
  after: 10000110,
  lived: true,
  items: [
    { id: 10100001, num: 20 },
    { id: 10100011, num: 1000 },
  ],
};

/** Side lines of the story, by the first quest of each. */
export default sheet<EntryRow>(
  [
    { id: 1, name: '鵝的帳本', chapterId: 2, seeId: 20000010, after: 10000040, items: [{ id: 10100001, num: 20 }] },
    {
      id: 2,
      name: '半件蓑衣',
      chapterId: 4,
      seeId: 20000020,
      after: 10000110,
      passive: 2,
      items: [{ id: 10100001, num: 20 }],
    },
    {
      id: 3,
      name: '趁手的傢伙',
      chapterId: 3,
      seeId: 20000030,
      after: 10000080,
      conceal: true,
      items: [{ id: 10100001, num: 50 }],
    },
    { id: 4, name: '借來的秤砣', chapterId: 1, seeId: 20000040, ...lived },
    { id: 5, name: '給燈添油', chapterId: 4, seeId: 20000050, ...lived },
  ],
  { chapterId: 'questsChapter', seeId: 'quests', after: 'quests', items: 'item' },
);
