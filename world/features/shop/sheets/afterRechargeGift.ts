import { MINUTE } from '@/utils/spans';
import { type RowOf, sheet } from '../../../game/sheet';
import { cardOf } from '../../warrior/heroes';

/** One for each kind of highlight; two minutes each, so that one can wait for the next. */
export default sheet<RowOf<'afterRechargeGift'>>(
  [
    { id: 1, showDay: 0, showItem: cardOf(227), percent: 300, shopItemId: 8001 },
    { id: 2, showDay: 0, showItem: 110100003, percent: 500, shopItemId: 8002 },
    { id: 3, showDay: 2, showItem: 32200002, percent: 800, shopItemId: 8003 },
    { id: 4, showDay: 3, showItem: 31920006, percent: 600, shopItemId: 8004 },
    { id: 5, showDay: 4, showItem: 33901001, percent: 1000, shopItemId: 8005 },
    { id: 6, showDay: 5, showItem: 34000021, percent: 1200, shopItemId: 8006 },
  ].map((gift) => ({ ...gift, giftType: gift.id, duration: 2 * MINUTE, timeGap: MINUTE / 6 })),
  { showItem: 'item', shopItemId: 'shopItem' },
);
