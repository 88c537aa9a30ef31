import { type RowOf, sheet } from '../../../game/sheet';
import { gifts } from '../warriorUpThemes';

/** Those for money have their awards in the shop. */
export default sheet<RowOf<'warriorUpGift'>>(
  gifts.map(({ payId, award, daily, ...gift }) => ({ ...gift, limitType: daily ? 2 : 1, ...(payId ? {} : { award }) })),
  { type: 'warriorUpType', award: 'item', consume: 'item', shopId: 'shopItem' },
);
