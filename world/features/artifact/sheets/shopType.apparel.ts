import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'shopType'>>([
  { type: 2201, name: '外觀', group: 22 },
  { type: 2202, name: '進階', group: 22 },
]);
