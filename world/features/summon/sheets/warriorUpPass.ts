import { type RowOf, sheet } from '../../../game/sheet';
import { HIGH_PASS } from '../warriorUpThemes';

export default sheet<RowOf<'warriorUpPass'>>([{ id: 1, type: 1, price: HIGH_PASS }], {
  type: 'warriorUpType',
  price: 'shopItem',
});
