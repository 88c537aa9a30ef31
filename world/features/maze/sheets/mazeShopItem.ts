/*
 * Lists what the maze shop sells, each good with its amount and price.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER, COIN, PEARL] = [10100001, 10100011, 10100121, 34000023];

/** Good, price in the currency of the mazes or in jade. */
const goods: [id: number, num: number, price: number, currency: number][] = [
  [80100001, 2, 20, COIN],
  [80100002, 1, 30, COIN],
  [81100001, 1, 20, JADE],
  [82100001, 1, 15, COIN],
  [82400001, 1, 25, COIN],
  [PEARL, 2, 40, COIN],
  [COPPER, 5000, 10, JADE],
];

/**
 * Ids follow the order of the list, so a good put in the middle renumbers all behind it. Add new
 * ones at the end.
 */
export default sheet<RowOf<'mazeShopItem'>>(
  goods.map(([id, num, price, currency], i) => ({
    id: i + 1,
    awardItem: { id, num },
    consumeItem: { id: currency, num: price },
  })),
  { awardItem: 'item', consumeItem: 'item' },
);
