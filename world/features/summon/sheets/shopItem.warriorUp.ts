import { type RowOf, sheet } from '../../../game/sheet';
import { gifts, HIGH_PASS, starGifts } from '../warriorUpThemes';

const good = (id: number, name: string, payId: number, otherAwards: RowOf<'shopItem'>['otherAwards']) => ({
  id,
  name,
  type: 1,
  order: id,
  payId,
  otherAwards,
});

export default sheet<RowOf<'shopItem'>>([
  good(HIGH_PASS, '天級通行令', 8, []),
  ...gifts.flatMap(({ shopId, desc, payId, award }) => (payId ? [good(shopId, desc, payId, award)] : [])),
  ...starGifts.map(({ shopId, payId, payAwards }, i) => good(shopId, `升星贈禮${i + 1}`, payId, payAwards)),
]);
