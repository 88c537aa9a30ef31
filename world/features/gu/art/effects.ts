import { at, circle, glow, rect, shape } from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import { count, hill, turn } from '../../../art/marks';
import { gold } from '../../../art/tokens';

/** A band of light that runs along a full bar. */
const gleam = (t: number): string => {
  const x = -172 + 344 * t;
  const band = (from: number, width: number, alpha: number) =>
    shape(`M${from + 8} -11h${width}l-14 22h${-width}Z`, '#FFFBE0', `opacity="${alpha * hill(t)}"`);
  return (
    rect(-178, -13, 356, 26, 'none', 13, `stroke="${gold[100]}" stroke-width="2" opacity="${0.4 + 0.4 * hill(t)}"`) +
    band(x - 10, 26, 0.7) +
    band(x + 24, 8, 0.5)
  );
};

/** Small things rise around her and are gone. */
const shower = (piece: string, light: string) => (t: number) =>
  circle(0, 0, 150, glow([0, light, 0.5 * hill(t)], [1, light, 0])) +
  count(12, (i) => {
    const [dx, dy] = turn((i / 12) * 2 * Math.PI, 60 + 90 * t);
    return at(
      dx,
      dy - 70 * t + 30,
      `<g opacity="${hill(t).toFixed(2)}">${piece}</g>`,
      0.8 + (i % 3) * 0.25,
      i * 30 + 120 * t,
    );
  }).join('');

const leaf = shape('M-14 6C-12 -10 4 -14 16 -10C14 6 2 14 -14 6Z', '#8FD08A', 'stroke="#24504B" stroke-width="2"');
const drop = shape(
  'M0 -14C7 -4 10 0 10 5A10 10 0 0 1 -10 5C-10 0 -7 -4 0 -14Z',
  '#9FDCF5',
  'stroke="#2C6C96" stroke-width="2"',
);
const petal = shape('M0 -14C9 -8 9 6 0 14C-9 6 -9 -8 0 -14Z', '#FFB5CC', 'stroke="#A83A5C" stroke-width="2"');
const around = { width: 420, height: 420 };

/** What plays on the gu's screens only. */
export const guEffects: Record<string, Effect> = {
  gu_eat: once(shower(leaf, '#D8F7A8'), 16, 2, around),
  gu_bathe: once(shower(drop, '#BFEFFF'), 16, 2, around),
  gu_play: once(shower(petal, '#FFD6E4'), 16, 2, around),
  gu_talent2: loop(gleam, 16, 2, { width: 364, height: 32 }),
};
