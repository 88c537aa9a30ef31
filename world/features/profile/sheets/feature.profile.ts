import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 9001, name: '設定', order: 1700, pos: 13 },
  { id: 900101, name: '頭像', order: 1710, staticDesc: '頭像' },
  { id: 900102, name: '頭像框', order: 1720, staticDesc: '頭像框' },
  { id: 900103, name: '禮包碼', order: 1730 },
  { id: 900104, name: '脫離卡死', order: 1740 },
]);
