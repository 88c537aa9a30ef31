import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'cd'>>([
  { id: 2007, name: '盟戰進攻', max: 3, prices: [50, 100, 150] },
  { id: 2061, name: '仙盟首領', max: 3, prices: [30, 60, 90] },
  { id: 2062, name: '仙盟洗牌', max: 3, prices: [10, 20, 30] },
  { id: 2063, name: '秘境挑戰', max: 2 },
  { id: 2064, name: '秘境餘戰', max: 5 },
]);
