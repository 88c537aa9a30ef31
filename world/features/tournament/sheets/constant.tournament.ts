import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 7454, value: '32700002_12#32700003_80' }, // what each member of a team begins with
]);
