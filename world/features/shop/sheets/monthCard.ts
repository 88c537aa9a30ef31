import { type RowOf, sheet } from '../../../game/sheet';

/** `item` is what the next level costs. */
export default sheet<RowOf<'monthCard'>>(
  [
    { level: 0, dayNum: 30 },
    { level: 1, dayNum: 30, item: { id: 10100001, num: 500 } },
    { level: 2, dayNum: 30, item: { id: 10100001, num: 1000 } },
    { level: 3, dayNum: 30 },
  ],
  { item: 'item' },
  ['level'],
);
