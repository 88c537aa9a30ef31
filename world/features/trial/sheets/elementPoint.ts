import { type RowOf, sheet } from '../../../game/sheet';

/** The guards of the elements: who is fought, and what he can do. */
export default sheet<RowOf<'elementPoint'>>(
  [
    { id: 7101, tier: 1, name: '金靈', point: 10050021, characterId: 1, skill: 1001 },
    { id: 7102, tier: 1, name: '木靈', point: 10080021, characterId: 2, skill: 1001 },
  ],
  { point: 'pvePoint', skill: 'skill' },
);
