import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'constant'>>([
  { id: 2002, value: '1#1#2001#1' }, // sweeping is unlocked by the third, a maze, at the fourth, its difficulty
]);
