import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 7003, value: '10100001_50' }, // ends a breeding at once
  { id: 7004, value: '100' }, // jade for the gu mother's new name
  { id: 7013, value: '300' }, // gu that the bag holds
  { id: 7014, value: '34000071_1' }, // what a wash takes
]);
