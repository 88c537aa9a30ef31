import { type RowOf, sheet } from '../../../game/sheet';
import mazes from './maze';

/** Each maze has three levels. */
export default sheet<RowOf<'mazeLevel'>>(
  mazes.rows.flatMap(({ id, name }) => [1, 2, 3].map((level) => ({ id, level, name }))),
  { id: 'maze' },
  ['id', 'level'],
);
