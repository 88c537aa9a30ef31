/*
 * Draws the board of the one-stroke game: the nails, the light that pulses around them, and the
 * lines between them, empty or lit. Both lines have the same size, so one can lie on the other.
 */
import { at, circle, type Drawing, glow, rect, wash } from '../../../art/draw';
import { gold, ink, lacquer, seal } from '../../../art/tokens';

const POINT = 64;
/**
 * Moves the origin to the centre, so that nail and light are drawn around 0, 0.
 */
const middle = (body: string): Drawing => ({ width: POINT, height: POINT, body: at(POINT / 2, POINT / 2, body) });

/** A nail of the board, and the light around it. */
export const point = () =>
  middle(
    circle(0, 2, 19, ink[900], 'opacity=".4"') +
      circle(0, 0, 18, wash([0, gold[100]], [1, gold[500]]), `stroke="${ink[900]}" stroke-width="2.6"`) +
      circle(0, 0, 10, wash([0, seal[300]], [1, seal[700]]), `stroke="${ink[900]}" stroke-width="1.8"`) +
      circle(-3, -4, 2.8, '#FFFFFF', 'opacity=".8"'),
  );
/**
 * Clear in the centre and at the rim, brightest at four fifths of the radius, about 25: a ring
 * just outside the nail.
 */
export const pulse = () =>
  middle(circle(0, 0, 31, glow([0, gold[100], 0], [0.55, gold[100], 0.25], [0.8, '#FFD65A', 0.9], [1, '#FFD65A', 0])));

/**
 * Bars of any height share their end centres at x 13 and 65: one 12 high starts at 7 and is 64
 * long.
 */
const [LENGTH, HIGH] = [78, 26];
/** A groove, and the same filled with light. Both have round ends, which keep their shape. */
const bar = (high: number, fill: string, more = '') =>
  rect(HIGH / 2 - high / 2, (HIGH - high) / 2, LENGTH - HIGH + high, high, fill, high / 2, more);
export const groove = (): Drawing => ({
  width: LENGTH,
  height: HIGH,
  body: bar(12, '#7C5A4A', `stroke="${lacquer[900]}" stroke-width="2"`),
});
/**
 * Wide and faint first, narrow and bright last, which makes the glow.
 */
export const stroke = (): Drawing => ({
  width: LENGTH,
  height: HIGH,
  body:
    bar(25, '#FFB93C', 'opacity=".22"') + bar(19, '#FFB93C', 'opacity=".4"') + bar(13, '#F08B2E') + bar(8, '#FFF3C4'),
});
