import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 1201, value: '20' }, // level up to which the first rename is free
  { id: 1502, value: '500' }, // highest stamina
]);
