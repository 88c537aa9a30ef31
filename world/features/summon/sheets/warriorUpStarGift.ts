import { type RowOf, sheet } from '../../../game/sheet';
import { starGifts } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpStarGift'>>(
  starGifts.map(({ payId: _, value, ...gift }) => ({ ...gift, condition: { value } })),
  { type: 'warriorUpType', awards: 'item', payAwards: 'item', shopId: 'shopItem' },
);
