/*
 * Lists the features of the gu screens with their order. Ids nest by prefix: 1002170101 lies under
 * 10021701, and that under 100217. Only the first and the last row set a level, 30 and 40.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 100217, name: '靈蠱', order: 360, level: 30, featureDesc: '小蟲子也有大本事，好好養著。' },
  { id: 10021701, name: '靈蠱', order: 370 },
  { id: 1002170101, name: '屬性', order: 380 },
  { id: 1002170102, name: '升星', order: 390 },
  { id: 1002170103, name: '洗髓', order: 400 },
  { id: 10021702, name: '蠱母', order: 410 },
  { id: 1002170201, name: '培育', order: 420 },
  { id: 1002170202, name: '蠱母傳聞', order: 430 },
  { id: 10021703, name: '融煉', order: 440 },
  { id: 100217031, name: '一鍵融煉', order: 450 },
  { id: 10021704, name: '蠱囊', order: 460 },
  { id: 10021705, name: '蠱母化靈', order: 470 },
  { id: 10040108, name: '蠱連', order: 1330, level: 40 },
]);
