import { type RowOf, sheet } from '../../../game/sheet';

/** Who may stand in which formation. */
export default sheet<RowOf<'formationType'>>([
  { id: 1 },
  { id: 2 },
  { id: 4, showFormationHp: true, levelLimit: 20 },
  { id: 5, showFormationHp: true, levelLimit: 20 },
  { id: 7 },
  { id: 15, noMajor: true },
  { id: 17 },
  { id: 18, warriorNum: 5 },
]);
