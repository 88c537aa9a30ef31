import { type RowOf, sheet } from '../../../game/sheet';
import forests from './clanForest';
import points from './pvePoint.forest';

const FIRST_SCENE = 5001;
const BOSS = 9;

export default sheet<RowOf<'clanForestPoint'>>(
  forests.rows.flatMap(({ id: forestId = 0 }) =>
    points.rows
      .filter(({ scene }) => scene === FIRST_SCENE + forestId - 1)
      .map(({ id = 0 }) => ({ id: forestId * 100 + (id % 100), forestId, pointId: id, boss: id % 100 === BOSS })),
  ),
  { forestId: 'clanForest', pointId: 'pvePoint' },
);
