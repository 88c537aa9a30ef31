import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100032,
    name: '每日活躍',
    color: 3,
    category: 101,
    icon: 'flag+sun',
    desc: '完成每日任務的憑證。',
    path: ['1#dailyQuests'],
  },
  {
    id: 10100033,
    name: '每週活躍',
    color: 4,
    category: 101,
    icon: 'flag+calendar',
    desc: '完成每週任務的憑證。',
    path: ['1#weeklyQuests'],
  },
  { id: 10200051, name: '懸賞經驗', color: 4, category: 102, icon: 'token+scroll', desc: '提升懸賞令的等級。' },
]);
