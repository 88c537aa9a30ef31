import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'pveUnit'>>([
  { id: 1301, name: '吞舟蛟', assets: 420108, elementType: 3 },
  { id: 1302, name: '撼嶽山魈', assets: 410109, elementType: 5 },
  { id: 2401, name: '千絲夫人', assets: 430104, elementType: 4 },
  { id: 2402, name: '提燈鬼王', assets: 440108, elementType: 4 },
  { id: 2501, name: '試鋒石魔', assets: 410109, elementType: 1 },
  { id: 2502, name: '噬刃凶魔', assets: 410104, elementType: 2 },
  { id: 3901, name: '蝕根老魅', assets: 440109, elementType: 2 },
  { id: 3902, name: '噬葉蛛皇', assets: 430110, elementType: 2 },
]);
