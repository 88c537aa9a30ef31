import { type RowOf, sheet } from '../../../game/sheet';

/** The packs of the wheel that cost money. What they bring stands with the packs. */
export default sheet<RowOf<'shopItem'>>([
  { id: 8401, name: '鑰匙小匣', type: 1, order: 401, payId: 5 },
  { id: 8402, name: '鑰匙大匣', type: 1, order: 402, payId: 8 },
]);
