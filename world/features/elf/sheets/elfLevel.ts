/*
 * Computes the rows for three colours, each up to its own last level.
 */
import { type RowOf, sheet } from '../../../game/sheet';

const LAST_LEVEL: Record<number, number> = { 3: 30, 4: 50, 5: 70 };

/** The attack of each level, and what the next one costs. */
export default sheet<RowOf<'elfLevel'>>(
  [3, 4, 5].flatMap((color) =>
    Array.from({ length: LAST_LEVEL[color] }, (_, i) => {
      const level = i + 1;
      const attack = 40 * color + 6 * color * i;
      // The last level costs nothing, as no step follows. Colour 3 at level 1 costs 2 units: 40
      // experience and 100 of the currency.
      const cost = level < LAST_LEVEL[color] ? level * (color - 1) : 0;
      return { color, level, phyAtt: attack, magAtt: attack, upgradeNum: 20 * cost, currencyNum: 50 * cost };
    }),
  ),
  { color: 'color' },
  ['color', 'level'],
);
