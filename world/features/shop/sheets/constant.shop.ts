import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 901, value: '4' }, // VIP level from which gifts are bought with money
  { id: 3901, value: '7' }, // day of the server from which ten boxes are opened at once
]);
