import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 100202, name: '好友', order: 160, pos: 10, displayLevel: 7 },
  { id: 100203, name: '聊天', order: 170 },
]);
