import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 10100091, name: '信譽', color: 4, category: 101, icon: 'letter', desc: '人們對你的信任。' },
]);
