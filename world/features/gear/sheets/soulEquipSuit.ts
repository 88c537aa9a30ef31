import { type RowOf, sheet } from '../../../game/sheet';

/** Sets of soul equipment. */
export default sheet<RowOf<'soulEquipSuit'>>([
  { id: 1, name: '焚城', type: 1 },
  { id: 2, name: '枯榮', type: 2 },
  { id: 3, name: '逐月', type: 3 },
]);
