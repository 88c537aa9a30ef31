import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'pveWarrior'>>([
  { id: 1301, name: '吞舟蛟', level: 70, unit: 1301 },
  { id: 1302, name: '撼嶽山魈', level: 85, unit: 1302 },
  { id: 2401, name: '千絲夫人', level: 65, unit: 2401 },
  { id: 2402, name: '提燈鬼王', level: 65, unit: 2402 },
  { id: 2501, name: '試鋒石魔', level: 80, unit: 2501 },
  { id: 2502, name: '噬刃凶魔', level: 80, unit: 2502 },
  { id: 3901, name: '蝕根老魅', level: 75, unit: 3901 },
  { id: 3902, name: '噬葉蛛皇', level: 85, unit: 3902 },
]);
