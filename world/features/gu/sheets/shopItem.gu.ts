/*
 * Sells DEW, MARROW and the cards of two gu of color 3 for copper. Ids and order follow the place
 * in the list, from 201101 on, so a line put in the middle renumbers those after it.
 */
import { type RowOf, sheet } from '../../../game/sheet';
import { COPPER, cardOf, DEW, FIREFLY, LEAF, MARROW } from '../kinds';

const [DAY, WEEK] = [2, 3];
const GENERAL_STORE = 201;

/** What the general store has for those who keep gu. */
export default sheet<RowOf<'shopItem'>>(
  (
    [
      [DEW, 3000, 10, DAY],
      [MARROW, 20000, 10, WEEK],
      [cardOf(FIREFLY), 12000, 2, WEEK],
      [cardOf(LEAF), 12000, 2, WEEK],
    ] as const
  ).map(([id, price, limitBuy, limitType], i) => ({
    id: GENERAL_STORE * 1000 + 101 + i,
    type: GENERAL_STORE,
    order: 101 + i,
    awardItem: { id, num: 1 },
    consumeItem: { id: COPPER, num: price },
    limitBuy,
    limitType,
  })),
);
