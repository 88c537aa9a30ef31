import { type RowOf, sheet } from '../../../game/sheet';
import { parts, TOP_LEVEL } from '../artifacts';

/** Artifacts by their levels. */
export default sheet<RowOf<'artifact'>>(
  parts.flatMap(({ id: suitHandbookId, artifactId: id, color, strong }) =>
    Array.from({ length: TOP_LEVEL }, (_, i) => {
      const size = color * (i + 2);
      return {
        id,
        level: i + 1,
        suitHandbookId,
        consumeNum: i ? 4 * color * i : 0,
        resolveNum: 3 * color,
        hp: 60 * size,
        phyAtt: 6 * size,
        magAtt: 6 * size,
        [strong]: (strong === 'hp' ? 140 : 14) * size,
      };
    }),
  ),
  { id: 'item', suitHandbookId: 'artifactSuitHandbook' },
  ['id', 'level'],
);
