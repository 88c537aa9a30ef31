/*
 * Twinkles six stars in a loop: their scale swings between 0.15 and 1.15, a sixth of the cycle
 * apart, and returns to its start without a jump.
 */
import { at, shape } from '../../../art/draw';
import { loop } from '../../../art/effect';
import { gold } from '../../../art/tokens';

const STAR = 'M0 -11L3 -3L11 0L3 3L0 11L-3 3L-11 0L-3 -3Z';
/** Along the edges of the hub's strip, from its middle. */
const PLACES = [
  [-300, -47],
  [-90, 47],
  [60, -47],
  [310, 47],
  [250, -47],
  [-230, 47],
];

export const effects = {
  limit_achieve: loop(
    (t) =>
      PLACES.map(([x, y], i) =>
        at(x, y, shape(STAR, gold[100]), 0.15 + Math.sin(((t + i / PLACES.length) % 1) * Math.PI)),
      ).join(''),
    12,
    4,
    { width: 680, height: 124 },
  ),
};
