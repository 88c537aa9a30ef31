import { type RowOf, sheet } from '../../../game/sheet';

const [NORMAL, BIG, FINAL] = [1, 2, 3];
const WHEEL = 3038;

const row = (id: number, item: number, count: number, num: number, type = NORMAL): RowOf<'luckyWheel'> => ({
  id,
  activity: WHEEL,
  type,
  num,
  ...(item && { award: { id: item, num: count } }),
});

export default sheet<RowOf<'luckyWheel'>>([
  row(101, 34600001, 30, 4),
  row(102, 10100011, 30_000, 4),
  row(103, 34000020, 3, 2, BIG),
  row(104, 32000002, 15, 3),
  row(105, 10100001, 120, 3),
  row(106, 0, 0, 1, FINAL),
  row(107, 32400011, 10, 4),
  row(108, 34600001, 80, 2),
  row(109, 33600005, 10, 2, BIG),
  row(110, 10100001, 300, 1),
]);
