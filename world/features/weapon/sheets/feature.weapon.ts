import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 10040107, name: '神兵', order: 1270, level: 38, featureDesc: '凡鐵千錘，終成神兵。' },
  { id: 1004010701, name: '鍛造', order: 1280 },
  { id: 1004010703, name: '神兵囊', order: 1290 },
  { id: 1004010704, name: '圖鑑', order: 1300 },
  { id: 1004010705, name: '分解', order: 1310 },
  { id: 1004010711, name: '神匠等級', order: 1320 },
  { id: 31005, name: '神兵開鋒', order: 2930, pos: 10, displayLevel: 15, level: 15, activity: 3026 },
  { id: 3100501, name: '玄鐵兌換', order: 2940 },
  { id: 3100502, name: '開鋒禮包', order: 2950 },
  { id: 3100503, name: '懸賞令', order: 2960 },
  { id: 310050301, name: '獎勵', order: 2970 },
  { id: 310050302, name: '任務', order: 2980 },
  { id: 3100504, name: '登入獎勵', order: 2990 },
  { id: 3100505, name: '玄鐵礦', order: 3000 },
]);
