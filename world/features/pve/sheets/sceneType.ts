import { type RowOf, sheet } from '../../../game/sheet';

/** The story, the maze, a clan's forest, and the place to idle in. */
export default sheet<RowOf<'sceneType'>>([{ id: 1 }, { id: 3 }, { id: 5, clan: true }, { id: 6 }]);
