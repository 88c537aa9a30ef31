import { type RowOf, sheet } from '../../../game/sheet';

const DAY = 2;
const WEEK = 3;
const SCALES = 10100054;

/** What, how many, the price, and how often in which time. */
const GOODS = [
  [32500001, 2, 60, 5, DAY],
  [32500002, 10, 80, 10, DAY],
  [32400011, 2, 60, 10, DAY],
  [32000002, 5, 100, 10, DAY],
  [34000020, 5, 900, 2, WEEK],
  [130100001, 1, 1200, 1, WEEK],
];

export default sheet<RowOf<'shopItem'>>(
  GOODS.map(([id, num, price, limitBuy, limitType], i) => ({
    ...{ id: 801_001 + i, type: 801, order: i + 1, awardItem: { id, num }, limitBuy, limitType },
    consumeItem: { id: SCALES, num: price },
  })),
);
