import { ANTIQUE_STONE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { antiques } from '../antiques';

const MAZE_SHOP = 1401;
const DAY = 2;
/** The shop has those of the first two among its own goods. */
const further = antiques.slice(2);

/** What the maze's trader has of each antique. */
export default sheet<RowOf<'shopItem'>>(
  further.map(({ fragment, color }, i) => ({
    id: MAZE_SHOP * 1000 + 101 + i,
    type: MAZE_SHOP,
    order: 101 + i,
    awardItem: { id: fragment, num: 5 },
    consumeItem: { id: ANTIQUE_STONE, num: 15 * 2 ** (color - 1) },
    limitBuy: 5,
    limitType: DAY,
  })),
);
