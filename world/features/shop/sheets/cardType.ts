import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cardType'>>([
  { id: 1, type: 1, name: '月卡' },
  { id: 2, type: 2, name: '特權卡' },
]);
