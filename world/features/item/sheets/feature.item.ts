import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 1006, name: '背包', order: 1600, pos: 1 },
  { id: 100601, name: '道具', order: 1610 },
  { id: 100602, name: '裝備', order: 1620 },
  { id: 100603, name: '古董', order: 1630 },
]);
