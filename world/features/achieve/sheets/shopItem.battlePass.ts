import { type RowOf, sheet } from '../../../game/sheet';

/** The top tier of the bounty pass. */
export default sheet<RowOf<'shopItem'>>([{ id: 50171, name: '天級懸賞令', type: 1, payId: 8 }]);
