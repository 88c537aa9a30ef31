import { type RowOf, sheet } from '../../../game/sheet';
import { RACER } from '../art/racers';

/** Each has one of the race's skills as its own. */
export default sheet<RowOf<'racePet'>>([
  { id: 1, name: '雪團', assets: RACER.hare, skillId: 1 },
  { id: 2, name: '赤焰', assets: RACER.fox, skillId: 2 },
  { id: 3, name: '石墩', assets: RACER.tortoise, skillId: 3 },
]);
