import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 3201, value: '10050021' }, // point after which fights run by themselves
  { id: 3202, value: '10050021' }, // point after which fights can be ended quickly
  { id: 4101, value: '15' }, // level that opens the double speed
  { id: 4102, value: '2' }, // VIP level that opens the double speed
  { id: 4103, value: '30' }, // level that opens the triple speed
  { id: 4104, value: '4' }, // VIP level that opens the triple speed
]);
