/*
 * Names the two troubles of a farm: pests and drought.
 */
import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'farmEvent'>>([
  { id: 1, name: '蟲害' },
  { id: 2, name: '乾旱' },
]);
