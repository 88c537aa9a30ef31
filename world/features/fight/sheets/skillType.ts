import { type RowOf, sheet } from '../../../game/sheet';

/** How skills work. */
export default sheet<RowOf<'skillType'>>([
  { id: 1, name: '主動' },
  { id: 2, name: '被動' },
]);
