import { type RowOf, sheet } from '../../../game/sheet';
import gear from '../../gear/sheets/item.gear';

const HIGHEST = 10;
const TIER = 5;

/** Devil stones by their levels. */
export default sheet<RowOf<'devilStone'>>(
  gear.rows
    .filter(({ category }) => category === 901)
    .flatMap(({ id, color = 1 }) =>
      Array.from({ length: HIGHEST }, (_, i) => {
        const level = i + 1;
        const size = color * (level + 1);
        return {
          id,
          level,
          color,
          mixLevel: Math.floor(i / TIER),
          upgradeNum: 20 * size,
          resolveNum: 10 * size,
          hp: 40 * size,
          phyAtt: 5 * size,
          magAtt: 5 * size,
        };
      }),
    ),
  { id: 'item' },
  ['id', 'level'],
);
