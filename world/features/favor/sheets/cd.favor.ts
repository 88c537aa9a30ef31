import { type RowOf, sheet } from '../../../game/sheet';

const WEEK = 2;

export default sheet<RowOf<'cd'>>([
  { id: 2071, name: '夥伴互動', max: 5 },
  { id: 2144, name: '每日分享寶箱', max: 3 },
  { id: 2145, name: '每週分享寶箱', max: 1, cycle: WEEK },
]);
