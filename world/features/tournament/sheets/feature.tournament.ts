import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 13001, name: '品劍大會', order: 3220, pos: 12, displayLevel: 35, level: 45 },
  { id: 21001, name: '潛龍會', order: 3230, level: 50 },
  { id: 2100101, name: '夥伴強化', order: 3240, children: [210010101, 210010102, 210010103, 210010104] },
  { id: 210010101, name: '等級', order: 3241 },
  { id: 210010102, name: '升星', order: 3242 },
  { id: 210010103, name: '天賦', order: 3243 },
  { id: 210010104, name: '裝備', order: 3244, children: [210010105, 210010106, 210010107] },
  { id: 210010105, name: '啟靈', order: 3245 },
  { id: 210010106, name: '技能', order: 3246 },
  { id: 210010107, name: '屬性', order: 3247 },
  { id: 2100102, name: '招募', order: 3260 },
  { id: 2100103, name: '任務', order: 3270 },
  { id: 31020, name: '巔峰會', order: 3280, level: 50, openDay: 45 },
  { id: 3102001, name: '夥伴強化', order: 3290 },
  { id: 310200106, name: '夥伴連鎖', order: 3300 },
  { id: 3102002, name: '招募', order: 3310 },
  { id: 3102003, name: '段位獎勵', order: 3320 },
  { id: 3102004, name: '排行', order: 3330 },
  { id: 3102005, name: '每日獎勵', order: 3340 },
]);
