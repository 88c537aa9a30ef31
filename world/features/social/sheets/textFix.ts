import { sheet } from '../../../game/sheet';

/** Words that one edition replaces by others. */
export default sheet([
  { id: 1, type: 'review', text: '抽獎', fixText: '獲取' },
  { id: 2, type: 'review', text: '儲值', fixText: '充能' },
]);
