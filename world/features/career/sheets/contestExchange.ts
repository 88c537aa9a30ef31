/*
 * Builds the shop where contest tokens are exchanged for items.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const TOKEN = 32600001;
const [DAILY, WITH_CONTEST] = [1, 2];

type Ware = [item: number, num: number, price: number, limit: number, resetType?: number];

const wares: Ware[] = [
  [30200002, 1, 160, 1],
  [32400012, 5, 120, 1],
  [34700001, 2, 90, 5],
  [32400011, 3, 60, 5],
  [10100001, 50, 40, 5, DAILY],
  [10300018, 20, 20, 1, DAILY],
  [32000002, 1, 15, 0],
  [32000001, 1, 5, 0],
];

/**
 * Ids follow the order of `wares`, so a ware put in between shifts all later ones. Without a
 * `resetType` a ware gets WITH_CONTEST.
 */
export default sheet<RowOf<'contestExchange'>>(
  wares.map(([id, num, price, limit, resetType = WITH_CONTEST], i) => ({
    id: i + 1,
    award: { id, num },
    consume: { id: TOKEN, num: price },
    limit,
    resetType,
  })),
  { award: 'item', consume: 'item' },
);
