import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 10100071, name: '魄晶靈氣', color: 4, category: 101, icon: 'stone', desc: '提升魄晶的材料。' },
  {
    id: 10100121,
    name: '古董靈石',
    color: 4,
    category: 101,
    icon: 'stone',
    desc: '古董碎片回收所得，可修復古董，迷宮商人也收。',
    path: ['1#collectStarPath'],
  },
  { id: 34000002, name: '幻境羅盤', color: 4, category: 340, icon: 'gear', desc: '探索魄晶幻境。' },
  { id: 34000003, name: '幻境明燈', color: 5, category: 340, icon: 'lantern', desc: '深入魄晶幻境。' },
]);
