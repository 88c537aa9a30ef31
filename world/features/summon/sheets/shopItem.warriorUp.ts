import { type RowOf, sheet } from '../../../game/sheet';
import { gifts, HIGH_PASS, starGifts } from '../warriorUpThemes';

const good = (id: number, name: string, payItem: number, otherAwards: RowOf<'shopItem'>['otherAwards']) => ({
  ...{ id, name, type: 1, order: id, payItem, otherAwards },
});

export default sheet<RowOf<'shopItem'>>([
  good(HIGH_PASS, '天級通行令', 8, []),
  ...gifts.flatMap(({ shopId, desc, payItem, award }) => (payItem ? [good(shopId, desc, payItem, award)] : [])),
  ...starGifts.map(({ shopId, payItem, payAwards }, i) => good(shopId, `升星贈禮${i + 1}`, payItem, payAwards)),
]);
