import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2093, name: '免費吆喝', max: 3, interval: 8 * 3_600_000 },
  { id: 2119, name: '靈玉招財', max: 1 },
  { id: 2120, name: '外送訂單', max: 10 },
  { id: 2126, name: '銅錢招財', max: 1 },
]);
