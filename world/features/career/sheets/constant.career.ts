import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 5802, value: '5' }, // vitality of one cast
  { id: 5850, value: '10100001_20' }, // award of a new plant
  { id: 6301, value: '0.5' }, // unit of speed of arrows and prey
  { id: 6304, value: '5' }, // vitality of one hunt
]);
