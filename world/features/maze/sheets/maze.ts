import { type RowOf, sheet } from '../../../game/sheet';

/** The mazes. */
export default sheet<RowOf<'maze'>>([
  { id: 2001, name: '蘆蕩迷津' },
  { id: 2002, name: '磨坊地窖' },
]);
