import { type RowOf, sheet } from '../../../game/sheet';

/** The packs of the golden house that cost money. What they bring stands with the packs. */
export default sheet<RowOf<'shopItem'>>([
  { id: 8411, name: '金磚', type: 1, order: 411, payId: 5 },
  { id: 8412, name: '金匣', type: 1, order: 412, payId: 8 },
  { id: 8413, name: '金箱', type: 1, order: 413, payId: 7 },
]);
