import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 401, value: '50' }, // most friends
  { id: 402, value: '100' }, // most followers
  { id: 403, value: '50' }, // longest black list
]);
