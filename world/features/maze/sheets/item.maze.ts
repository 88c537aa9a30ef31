import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  { id: 10300017, name: '迷宮令', color: 4, category: 103, icon: 'token', desc: '增加迷宮挑戰次數。' },
]);
