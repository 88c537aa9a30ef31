import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'feature'>>([
  { id: 1001, name: '場景', order: 10, pos: 1 },
  { id: 1008, name: '世界地圖', order: 90, quests: 10000050 },
  { id: 28001, name: '場景獎勵', order: 110, level: 4 },
  { id: 31001, name: '掛機', order: 120, pos: 2, displayLevel: 8, level: 10 },
  { id: 3100101, name: '跳過掛機', order: 130 },
  { id: 10030504, name: '妖王', order: 570 },
]);
