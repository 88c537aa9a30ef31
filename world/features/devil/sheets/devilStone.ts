import { type RowOf, sheet } from '../../../game/sheet';
import { HIGHEST_LEVEL, stones } from '../stones';

const PLAIN = { hp: 40, phyAtt: 5, magAtt: 5 };
/** Of the attributes in which a line is strong. */
const STRONG: Record<string, number> = { hp: 70, phyAtt: 8, magAtt: 8, phyDef: 6, magDef: 6 };

/** Devil stones by their levels. */
export default sheet<RowOf<'devilStone'>>(
  stones.flatMap(({ id, color, mixLevel, strong }) =>
    Array.from({ length: HIGHEST_LEVEL }, (_, i) => {
      const level = i + 1;
      const size = (color + 2 * mixLevel) * (level + 1);
      const values = { ...PLAIN, ...Object.fromEntries(strong.map((key) => [key, STRONG[key]])) };
      return {
        id,
        level,
        color,
        mixLevel,
        upgradeNum: 20 * size,
        resolveNum: 10 * size,
        ...Object.fromEntries(Object.entries(values).map(([key, value]) => [key, value * size])),
      };
    }),
  ),
  { id: 'item' },
  ['id', 'level'],
);
