import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const daily = (level: number) => [
  { id: JADE, num: 100 * level },
  { id: 32000002, num: 2 * level },
];

/** `item` is what the next level costs. */
export default sheet<RowOf<'monthCard'>>(
  [
    { level: 0, dayNum: 30 },
    { level: 1, dayNum: 30, awards: daily(1), item: { id: JADE, num: 500 } },
    { level: 2, dayNum: 30, awards: daily(2), item: { id: JADE, num: 1000 } },
    { level: 3, dayNum: 30, awards: daily(3) },
  ],
  { item: 'item', awards: 'item' },
  ['level'],
);
