import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 1501, value: '6' }, // stamina of one exploration
  { id: 7115, value: '10100001_30' }, // missing seasoning
]);
