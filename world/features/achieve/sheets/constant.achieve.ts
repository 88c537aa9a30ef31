import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 6201, value: '100' }, // experience of one pass level
  { id: 6202, value: '60' }, // highest level of the bounty pass
  { id: 6203, value: '20' }, // jade for one pass level
  { id: 6204, value: '10' }, // levels that the high pass gives
]);
