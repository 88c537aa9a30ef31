import { type RowOf, sheet } from '../../../game/sheet';

const DAY = 2;
const WEEK = 3;
const [SCALES, SEALS] = [10100054, 10100056];

/** What, how many, the price, and how often in which time. */
const GOODS = [
  [32400011, 2, 60, 10, DAY],
  [32000002, 5, 100, 10, DAY],
  [34000020, 5, 900, 2, WEEK],
  [130100001, 1, 1200, 1, WEEK],
];

/** Both shops sell the same, after what their own partners need. */
const shop = (type: number, currency: number, token: number, stone: number) =>
  [[token, 2, 60, 5, DAY], [stone, 10, 80, 10, DAY], ...GOODS].map(([id, num, price, limitBuy, limitType], i) => ({
    id: 1000 * type + 1 + i,
    type,
    order: i + 1,
    awardItem: { id, num },
    limitBuy,
    limitType,
    consumeItem: { id: currency, num: price },
  }));

export default sheet<RowOf<'shopItem'>>([
  ...shop(801, SCALES, 32500001, 32500002),
  ...shop(2001, SEALS, 32700002, 32700003),
]);
