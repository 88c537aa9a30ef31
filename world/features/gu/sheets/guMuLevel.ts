/*
 * Expands the table of ten levels into rows with their awards and a preview of the gu cards within
 * reach.
 */
import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { DEW, kinds, MARROW } from '../kinds';

/** The best quality, how many gu a breeding brings, and what the next level takes. */
const LEVELS: [color: number, floor: number, ceil: number, exp: number][] = [
  [3, 1, 2, 20],
  [3, 1, 3, 40],
  [3, 2, 3, 60],
  [4, 2, 3, 90],
  [4, 2, 4, 120],
  [4, 3, 4, 160],
  [4, 3, 5, 200],
  [5, 3, 5, 250],
  [5, 4, 6, 320],
  [5, 5, 6, 0],
];

/**
 * Level 1 awards nothing, since i is 0 there; level 4 gives 80 jade, 15 DEW and 6 MARROW. The
 * filter makes a new array, so the sort leaves the shared kinds in order.
 */
export default sheet<RowOf<'guMuLevel'>>(
  LEVELS.map(([sureColor, floorGuCount, ceilGuCount, consumeExp], i) => ({
    level: i + 1,
    consumeExp,
    sureColor,
    floorGuCount,
    ceilGuCount,
    awards: i
      ? [
          { id: JADE, num: 20 * (i + 1) },
          { id: DEW, num: 5 * i },
          { id: MARROW, num: 2 * i },
        ]
      : [],
    showAwards: kinds
      .filter(({ color }) => color <= sureColor)
      .sort((a, b) => b.color - a.color)
      .map(({ card }) => ({ id: card, num: 1 })),
  })),
  { awards: 'item', showAwards: 'item' },
  ['level'],
);
