import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 3502, value: '2' }, // clues to the treasure that a day brings out
  { id: 4502, value: '7' }, // days of the daily draw
  { id: 5003, value: '50' }, // highest level of the pass
  { id: 5005, value: '10' }, // levels that the pass gives at once
  { id: 5911, value: '21600000' }, // length of a feast, ms
  { id: 6803, value: '60' }, // highest level of the open pass
  { id: 6804, value: '100' }, // experience of each of its levels
  { id: 6805, value: '10' }, // levels that the open high pass gives
  { id: 6806, value: '100' }, // jade for a level of it
  { id: 7114, value: '20' }, // wins of the pool that the golden house keeps in sight
  { id: 7401, value: '20#40#60#80#100' }, // activity points of the draws
  { id: 7402, value: '34000211#34000212#34000213#34000214#34000215' }, // blessings of merged servers
  { id: 7403, value: '34000221#34000222#34000223#34000224#34000225' }, // blessings of a new server
  { id: 7426, value: '3000#150#100' }, // rebate: NT$ of the first band, its percentage, and that of the rest
]);
