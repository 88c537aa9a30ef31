import { type RowOf, sheet } from '../../../game/sheet';

const MINUTE = 60_000;

/** Two minutes each, so that one can wait for the next. */
export default sheet<RowOf<'afterRechargeGift'>>(
  [
    { id: 1, showDay: 0, showItem: 32000002, percent: 300, shopItemId: 8001 },
    { id: 2, showDay: 0, showItem: 10100011, percent: 500, shopItemId: 8002 },
    { id: 3, showDay: 2, showItem: 34000021, percent: 800, shopItemId: 8003 },
  ].map((gift) => ({ ...gift, giftType: 1, duration: 2 * MINUTE, timeGap: MINUTE / 6 })),
  { showItem: 'item', shopItemId: 'shopItem' },
);
