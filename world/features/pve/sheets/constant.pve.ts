import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 4801, value: '720' }, // minutes a day in the idle scene
  { id: 4802, value: '30' }, // minutes until the idle box can be opened
  { id: 4803, value: '10100172_1' }, // what skipping the rest of the day costs
  { id: 4901, value: '1260' }, // ms of holding the hammer until it flashes
]);
