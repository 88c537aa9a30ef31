import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 7456, value: '22#30#40#55#70' }, // levels that open the positions for spirits
]);
