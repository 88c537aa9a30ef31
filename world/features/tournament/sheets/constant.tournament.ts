import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 7454, value: '32500001_5#32500002_10' }, // award of joining a tournament
]);
