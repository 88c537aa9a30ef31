import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'prompt'>>([
  { id: 1001, type: 1, icon: '8003', name: '行腳商人到了' },
  { id: 1002, type: 1, icon: '5018', name: '節慶商人到了' },
  { id: 1003, type: 1, icon: '100214', name: '開席了' },
]);
