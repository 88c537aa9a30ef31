import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 7410, value: '30#34#38#42#46#50' }, // levels that open the slots for devil stones
  { id: 7411, value: '4' }, // stones from which the deep mirage opens
  { id: 7412, value: '8' }, // stones from which the upper mirage opens
]);
