import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'shopType'>>([
  { type: 601, name: '行腳貨', group: 6, resId: 10100035 },
  { type: 602, name: '壓箱寶', group: 6, resId: 10100001 },
]);
