import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 4801, value: '720' }, // minutes a day in the idle scene
  { id: 4802, value: '30' }, // minutes until the idle box can be opened
]);
