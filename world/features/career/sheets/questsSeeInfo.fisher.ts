import { sheet } from '../../../game/sheet';
import type { EntryRow } from '../../quests/quests';

export default sheet<EntryRow>([
  {
    id: 6,
    name: '船塢底下的老住戶',
    chapterId: 1,
    seeId: 20000060,
    after: 10000110,
    items: [{ id: 10100001, num: 20 }],
  },
]);
