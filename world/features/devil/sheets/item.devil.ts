import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100071,
    name: '魄晶靈氣',
    color: 4,
    category: 101,
    icon: 'stone+cloud',
    desc: '提升魄晶的材料。',
    path: ['1#devilMirage'],
  },
  {
    id: 10100141,
    name: '閱歷',
    color: 4,
    category: 101,
    icon: 'book+eye',
    desc: '見聞的積累。',
    path: ['1#collectStarPath'],
  },
  {
    id: 10100121,
    name: '古董靈石',
    color: 4,
    category: 101,
    icon: 'stone+vase',
    desc: '古董碎片回收所得，可修復古董，迷宮行商也收。',
    path: ['1#collectStarPath'],
  },
  {
    id: 34000002,
    name: '瞑妖珠',
    color: 4,
    category: 340,
    icon: 'orb',
    path: ['1#devilMirage'],
    desc: '珠中困著一隻瞑目的妖，能照見魄晶幻境裡的一格。',
  },
  {
    id: 34000003,
    name: '幻境明燈',
    color: 5,
    category: 340,
    icon: 'lantern',
    path: ['1#devilMirage'],
    desc: '點亮它，可直達魄晶幻境第四層。',
  },
]);
