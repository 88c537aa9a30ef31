import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'hunterSkill'>>([
  { id: 1, name: '滿囊', arrowAdd: 3 },
  { id: 2, name: '快弦', speedAdd: 0.2 },
  { id: 3, name: '識貨', coinAdd: 10 },
  { id: 4, name: '耐心', timeAdd: 3 },
  { id: 5, name: '尋蹤', specialRateAdd: 5 },
  { id: 6, name: '重箭', attAdd: 1 },
]);
