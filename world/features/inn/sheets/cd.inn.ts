import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2093, name: '免費吆喝', max: 3 },
  { id: 2119, name: '客棧抽獎', max: 1 },
  { id: 2120, name: '外賣訂單', max: 10 },
  { id: 2126, name: '銅錢抽獎', max: 5 },
]);
