import { type RowOf, sheet } from '../../../game/sheet';

/** How things are gathered. */
export default sheet<RowOf<'collectAction'>>([
  { id: 1, type: 1, target: 1500, name: '割蘆芯' },
  { id: 2, type: 1, target: 1200, name: '開啟寶箱' },
  { id: 3, type: 3, target: 1600, name: '擊碎石像', changeWeapon: true },
  { id: 4, type: 1, target: 800, name: '拂去青苔' },
  { id: 101, type: 1, name: '開採中' },
  { id: 102, type: 1, name: '挖寶中' },
]);
