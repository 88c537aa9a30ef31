import { type RowOf, sheet } from '../../../game/sheet';

/** `useMax`: so often its prop works on one level. */
export default sheet<RowOf<'mazeBuffGroup'>>([{ id: 1 }, { id: 2, useMax: 2 }]);
