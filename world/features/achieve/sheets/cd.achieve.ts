import { type RowOf, sheet } from '../../../game/sheet';

const WEEK = 2;

export default sheet<RowOf<'cd'>>([
  { id: 2021, name: '每日任務', max: 1 },
  { id: 2022, name: '每週任務', max: 1, cycle: WEEK },
  { id: 2169, name: '成就協助', max: 1 },
]);
