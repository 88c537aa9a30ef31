import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 2002, value: '1#1#1' }, // mazes of the tutorial
]);
