import { type Goods, type RowOf, sheet } from '../../../game/sheet';

const JADE = 10100001;
const COPPER = 10100011;

/** Number, name, price and what it brings at once; cards begin besides. */
const goods: [id: number, name: string, payItem: number, ...awards: Goods[]][] = [
  [101, '幾枚玉石', 2, { id: JADE, num: 300 }],
  [102, '一盤玉石', 5, { id: JADE, num: 1500 }],
  [103, '一袋玉石', 6, { id: JADE, num: 2900 }],
  [104, '一箱玉石', 8, { id: JADE, num: 4900 }],
  [105, '聚寶盆', 7, { id: JADE, num: 9900 }],
  [106, '玉石成山', 9, { id: JADE, num: 29_900 }],
  [1001, '一把玉石', 1, { id: JADE, num: 10 }],
  [1002, '一袋玉石', 2, { id: JADE, num: 300 }],
  [1003, '一袋玉石與銅錢', 3, { id: JADE, num: 300 }, { id: COPPER, num: 5000 }],
  [1004, '一匣玉石', 4, { id: JADE, num: 1000 }],
  [1005, '一車玉石', 7, { id: JADE, num: 10_000 }],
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
  [8001, '回禮：丹藥', 2, { id: 32000002, num: 30 }],
  [8002, '回禮：銅錢', 4, { id: COPPER, num: 200_000 }],
  [8003, '回禮：覺醒', 4, { id: 34000021, num: 5 }],
  [8101, '突圍禮包', 2, { id: 32000003, num: 10 }],
  [8102, '貴賓賀禮', 4, { id: 34000022, num: 5 }],
  [9201, '七日補給', 2, { id: JADE, num: 100 }],
  [9001, '大俠禮包', 4, { id: 34000021, num: 3 }],
];

/** What is sold for money alone. */
export default sheet<RowOf<'shopItem'>>(
  goods.map(([id, name, payItem, ...otherAwards], i) => ({ id, name, type: 1, order: i + 1, payItem, otherAwards })),
  { type: 'shopType', otherAwards: 'item', payItem: 'payItem' },
);
