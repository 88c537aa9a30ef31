import { type RowOf, sheet } from '../../../game/sheet';

/** Great enemies who stand in no scene. Each id begins with the type of its fight. */
export default sheet<RowOf<'pvePoint'>>([
  { id: 13000001, name: '吞舟蛟', level: 70, warriors: [1301] },
  { id: 13000002, name: '撼嶽山魈', level: 85, warriors: [1302] },
  { id: 24000001, name: '千絲夫人', level: 65, assets: 430104, warriors: [2401] },
  { id: 24000002, name: '提燈鬼王', level: 65, assets: 440108, warriors: [2402] },
  { id: 25000001, name: '試鋒石魔', level: 80, warriors: [2501] },
  { id: 25000002, name: '噬刃凶魔', level: 80, warriors: [2502] },
  { id: 39000001, name: '蝕根老魅', level: 75, assets: 440109, warriors: [3901] },
  { id: 39000002, name: '噬葉蛛皇', level: 85, assets: 430110, warriors: [3902] },
]);
