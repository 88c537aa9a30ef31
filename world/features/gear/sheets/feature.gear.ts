import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 1004010102, name: '一鍵穿裝', order: 1040, level: 5 },
  { id: 1004010103, name: '鍛造', order: 1050, level: 3 },
  { id: 1004010108, name: '啟靈總覽', order: 1085 },
  { id: 1004010109, name: '連鎖技能', order: 1090, level: 28 },
  { id: 10040106, name: '禦魂', order: 1220, level: 45 },
  { id: 1004010601, name: '禦魂囊', order: 1230 },
  { id: 1004010602, name: '禦魂養成', order: 1240 },
  { id: 1004010612, name: '神鑄', order: 1260 },
  { id: 1004010613, name: '強化', order: 1250 },
  { id: 9002, name: '裝備養成', order: 1370 },
  { id: 900201, name: '裝備強化', order: 1380, level: 7 },
]);
