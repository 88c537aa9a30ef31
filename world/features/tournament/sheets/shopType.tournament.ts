import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'shopType'>>([
  { type: 801, name: '龍宮', group: 8 },
  { type: 2001, name: '三才閣', group: 20 },
]);
