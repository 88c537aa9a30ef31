import { type RowOf, sheet } from '../../../game/sheet';

/** Sets of soul equipment. */
export default sheet<RowOf<'soulEquipSuit'>>(
  [
    { id: 1, name: '焚城', type: 1, skillId: 5011 },
    { id: 2, name: '枯榮', type: 2, skillId: 5012 },
    { id: 3, name: '逐月', type: 3, skillId: 5013 },
  ],
  { skillId: 'skill' },
);
