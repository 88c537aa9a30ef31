import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 34000009, name: '仙器精魄', color: 5, category: 340, icon: 'fire', desc: '提升仙器等級。' },
  {
    id: 33901001,
    name: '仙器：霽雪',
    color: 6,
    category: 339,
    icon: 'sword',
    target: 1001,
    desc: '雪後初晴時鑄成的劍。',
  },
]);
