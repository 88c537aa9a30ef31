import { COPPER, JADE } from '@/conf/goods';
import { type Goods, type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

const one = (id: number): Goods => ({ id, num: 1 });

/** With one more they are too many for the line of a pushed pack. */
export const riches: Goods[] = [
  { id: 32400012, num: 5 },
  { id: 34000023, num: 5 },
  { id: 32000003, num: 5 },
  { id: COPPER, num: 100_000 },
];

/** Number, name, price and what it brings at once; cards begin besides. */
const goods: [id: number, name: string, payId: number, ...awards: Goods[]][] = [
  [101, '幾枚靈玉', 2, { id: JADE, num: 300 }],
  [102, '一盤靈玉', 5, { id: JADE, num: 1500 }],
  [103, '一袋靈玉', 6, { id: JADE, num: 2900 }],
  [104, '一箱靈玉', 8, { id: JADE, num: 4900 }],
  [105, '聚寶盆', 7, { id: JADE, num: 9900 }],
  [106, '靈玉成山', 9, { id: JADE, num: 29_900 }],
  [1001, '一把靈玉', 1, { id: JADE, num: 10 }],
  [1002, '一袋靈玉', 2, { id: JADE, num: 300 }],
  [1003, '一袋靈玉與銅錢', 3, { id: JADE, num: 300 }, { id: COPPER, num: 5000 }],
  [1004, '一匣靈玉', 4, { id: JADE, num: 1000 }],
  [1005, '一車靈玉', 7, { id: JADE, num: 10_000 }],
  [7101, '月卡', 5, { id: JADE, num: 300 }],
  [
    7201,
    '特權卡',
    6,
    { id: JADE, num: 600 },
    { id: 32400011, num: 10 },
    { id: 32000003, num: 5 },
    { id: COPPER, num: 100_000 },
  ],
  [8001, '回禮：夥伴', 2, one(cardOf(227)), { id: 32000002, num: 30 }, { id: JADE, num: 300 }],
  [8002, '回禮：靈物', 4, one(110100003), { id: COPPER, num: 200_000 }, { id: JADE, num: 1000 }],
  [8003, '回禮：稱號', 4, one(32200002), { id: 34000021, num: 5 }, { id: JADE, num: 1000 }],
  [8004, '回禮：像框', 4, one(31920006), { id: 32400011, num: 20 }, { id: JADE, num: 1000 }],
  [8005, '回禮：仙器', 8, one(33901001), { id: 34500001, num: 10 }, { id: JADE, num: 4900 }],
  [8006, '回禮：珍寶', 8, { id: 34000021, num: 20 }, ...riches],
  [8301, '突圍禮包', 2, { id: 32000003, num: 10 }],
  [8302, '貴賓賀禮', 4, { id: 34000022, num: 5 }, ...riches],
  [8101, '經典錢莊', 6, { id: JADE, num: 100 }],
  [8102, '榮耀錢莊', 7, { id: JADE, num: 300 }],
  [9201, '七日補給', 2, { id: JADE, num: 100 }],
  [9001, '大俠禮包', 4, { id: 34000021, num: 3 }],
];

/** What is sold for money alone. */
export default sheet<RowOf<'shopItem'>>(
  goods.map(([id, name, payId, ...otherAwards], i) => ({ id, name, type: 1, order: i + 1, payId, otherAwards })),
  { type: 'shopType', otherAwards: 'item', payId: 'payItem' },
);
