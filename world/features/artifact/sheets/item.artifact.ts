import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 34000009,
    name: '仙器精魄',
    color: 5,
    category: 340,
    icon: 'soul',
    desc: '提升仙器等級。',
    path: ['2#分解仙器'],
  },
]);
