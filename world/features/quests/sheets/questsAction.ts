import { type RowOf, sheet } from '../../../game/sheet';

/** Places that the story can close: 10 may not be left, 11 may not be entered. */
export default sheet<RowOf<'questsAction'>>([
  { id: 1, action: 10, target: '1' },
  { id: 2, action: 11, target: '2' },
]);
