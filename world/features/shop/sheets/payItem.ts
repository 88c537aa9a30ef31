import { type RowOf, sheet } from '../../../game/sheet';

/** What a unit costs in money, NT$. */
export default sheet<RowOf<'payItem'>>([
  { id: 1, name: '零錢', money: 1.1 },
  { id: 2, name: '小額', money: 30 },
  { id: 3, name: '小額加值', money: 30.5 },
  { id: 4, name: '百元', money: 100 },
  { id: 5, name: '月卡', money: 150 },
  { id: 6, name: '特權卡', money: 290 },
  { id: 7, name: '大額', money: 990 },
  { id: 8, name: '中額', money: 490 },
  { id: 9, name: '巨額', money: 2990 },
]);
