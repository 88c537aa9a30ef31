/*
 * Names the spirit features and sets their order. The tracking and awakening methods ask
 * hasFeature for some of these ids, so the numbers have to agree with theirs.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 19001, name: '禦靈', order: 810, level: 22, featureDesc: '山野間的小小禦靈，願意跟著有心人。' },
  { id: 1900101, name: '佈陣', order: 820 },
  { id: 1900102, name: '升級', order: 830 },
  { id: 1900103, name: '升星', order: 840 },
  { id: 190010301, name: '覺醒', order: 850 },
  { id: 1900104, name: '分解', order: 860 },
  { id: 1900105, name: '尋蹤', order: 870 },
  { id: 19001051, name: '高級尋蹤', order: 880 },
  { id: 1900106, name: '圖鑑', order: 890 },
]);
