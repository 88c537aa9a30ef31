import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2007, name: '鋒芒首領', max: 3, prices: [50, 100, 150] },
  { id: 2124, name: '每日抽獎', max: 1 },
]);
