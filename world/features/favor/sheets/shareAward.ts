import type { Goods, RowOf } from '../../../game/sheet';
import { sheet } from '../../../game/sheet';

const [JADE, PILL, LARGE_PILL, SEAL] = [10100001, 32000002, 32000003, 34000021];

/** Kind, what it asks for, how often it comes, and what it brings. */
const awards: [type: number, need: number, playerNum: number, ...awards: Goods[]][] = [
  // Players who joined
  [1, 1, 1, { id: JADE, num: 50 }],
  [1, 3, 1, { id: JADE, num: 150 }],
  // Their combat power
  [2, 50_000, 5, { id: PILL, num: 10 }],
  // Their level
  [3, 30, 5, { id: LARGE_PILL, num: 2 }],
  // What they have paid
  [4, 100, 5, { id: SEAL, num: 1 }],
  // Those who have come further
  [1, 5, 1, { id: JADE, num: 200 }, { id: PILL, num: 10 }],
  [1, 10, 1, { id: JADE, num: 300 }, { id: LARGE_PILL, num: 5 }],
  [1, 20, 1, { id: JADE, num: 500 }, { id: SEAL, num: 5 }],
  [2, 100_000, 5, { id: PILL, num: 20 }],
  [2, 200_000, 5, { id: LARGE_PILL, num: 3 }],
  [2, 500_000, 3, { id: SEAL, num: 2 }],
  [3, 50, 5, { id: LARGE_PILL, num: 4 }],
  [3, 70, 5, { id: SEAL, num: 1 }],
  [3, 90, 3, { id: SEAL, num: 3 }],
  [4, 500, 5, { id: SEAL, num: 3 }],
  [4, 1000, 3, { id: SEAL, num: 6 }],
  [4, 5000, 1, { id: SEAL, num: 20 }],
];

export default sheet<RowOf<'shareAward'>>(
  awards.map(([type, need, playerNum, ...goods], i) => ({ id: i + 1, type, need, playerNum, awards: goods })),
  { awards: 'item' },
);
