import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 5503, value: '10100001_20#10100011_2000' }, // daily box of the lucky number
  { id: 7122, value: '0.5' }, // metres of snowman for one contribution
  { id: 7124, value: '10' }, // metres of a new snowman
  { id: 7128, value: '0.5' }, // metres of tree for one contribution
  { id: 7130, value: '10' }, // metres of a new tree
  { id: 7201, value: '10100001_50#10100011_5000' }, // award of the first dish
  { id: 7202, value: '150' }, // steps within which a walk is noticed
]);
