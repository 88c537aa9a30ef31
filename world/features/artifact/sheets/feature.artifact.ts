import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 10030102, name: '外觀', order: 500 },
  { id: 1003010201, name: '武器外觀', order: 510 },
  { id: 1003010202, name: '服飾', order: 520 },
  { id: 100305, name: '仙器', order: 560, level: 25, featureDesc: '集齊一套，自有妙用。' },
  { id: 10030501, name: '分解', order: 595 },
  { id: 10030502, name: '仙器囊', order: 580 },
  { id: 1003050201, name: '仙器', order: 590 },
  { id: 10030503, name: '圖鑑', order: 565 },
  { id: 10030505, name: '仙器', order: 562 },
]);
