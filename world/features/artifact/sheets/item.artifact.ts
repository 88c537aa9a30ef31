import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 34000009, name: '法寶精魄', color: 5, category: 340, icon: 'fire', desc: '提升法寶等級。' },
]);
