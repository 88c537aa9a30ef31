import { type RowOf, sheet } from '../../../game/sheet';
import { suits } from '../artifacts';

/** What a suit gives for two of its parts, and for all four. */
export default sheet<RowOf<'artifactSuit'>>(
  suits.flatMap(({ id: suitId, name, color }) =>
    [2, 4].map((activateNum, i) => {
      const size = color ** 3 * (i + 1) * (suitId === 4 ? 6 : 1);
      return {
        suitId,
        name,
        activateNum,
        type: i + 1,
        assets: i ? 0 : suitId,
        itemId: i ? 0 : 33901000 + suitId,
        hp: 40 * size,
        phyAtt: 4 * size,
        magAtt: 4 * size,
      };
    }),
  ),
  { itemId: 'item' },
  ['suitId', 'activateNum'],
);
