import { type RowOf, sheet } from '../../../game/sheet';

/** Each has one of the race's skills as its own. */
export default sheet<RowOf<'racePet'>>([
  { id: 1, name: '雪團', assets: 930001, skillId: 1 },
  { id: 2, name: '赤焰', assets: 930002, skillId: 2 },
  { id: 3, name: '石墩', assets: 930003, skillId: 3 },
]);
