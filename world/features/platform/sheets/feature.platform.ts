import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 5025, name: '加到桌面', order: 2490 },
  { id: 31013, name: '遊戲圈', order: 2500 },
]);
