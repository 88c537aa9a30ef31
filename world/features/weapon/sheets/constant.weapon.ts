import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 6701, value: '20' }, // jade for a new weapon in the handbook
  { id: 6702, value: '50' }, // jade for a new divine weapon in the handbook
  { id: 6704, value: '32400011_1' }, // common forging
  { id: 6705, value: '32400012_1' }, // advanced forging
  { id: 7424, value: '1_10#2_30' }, // forge score of each way of forging
  { id: 7425, value: '200' }, // weapons that the bag holds
]);
