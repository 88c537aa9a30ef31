import { type RowOf, sheet } from '../../../game/sheet';

const [NORMAL, BIG, FINAL] = [1, 2, 3];
const WHEEL = 3025;

const row = (id: number, item: number, count: number, num: number, type = NORMAL): RowOf<'luckyWheel'> => ({
  id,
  activity: WHEEL,
  type,
  num,
  ...(item && { award: { id: item, num: count } }),
});

/** In the order of the wheel, from its foot clockwise: the final prize is at the top. */
export default sheet<RowOf<'luckyWheel'>>(
  [
    row(1, 10100011, 20_000, 5),
    row(2, 32000002, 10, 4),
    row(3, 10100001, 100, 3),
    row(4, 34000021, 2, 2, BIG),
    row(5, 32400011, 8, 4),
    row(6, 0, 0, 1, FINAL),
    row(7, 34000023, 10, 4),
    row(8, 10100011, 50_000, 3),
    row(9, 34000022, 3, 2, BIG),
    row(10, 32000003, 5, 3),
    row(11, 10100001, 300, 1),
    row(12, 32400012, 5, 3),
  ],
  { award: 'item', activity: 'activity' },
);
