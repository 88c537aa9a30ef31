import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'preyCategory'>>([
  { id: 1, name: '走獸', headId: 1 },
  { id: 2, name: '長蟲', headId: 2 },
  { id: 3, name: '遊魂', headId: 3 },
]);
