// What digging looks like: in the ancient ground, and at a mound of the treasure hunt.
import { at, between, circle, faded, glow, oval, pick, random, rect, shape, stroked } from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import { burst, count, hill, rays, turn } from '../../../art/marks';
import { objects } from '../../../art/object';
import { gold, ink } from '../../../art/tokens';

const EARTH = ['#B58A58', '#7B5636', '#CFA46C', '#5A4030'];
const FIRE = ['#FFE9A8', '#FF9A3C', '#E8402A'];

/** Clods that fly up and fall back. */
function clods(t: number, number: number, reach: number, seed: string): string {
  const r = random(seed);
  return count(number, () => {
    const a = between(r, -Math.PI, 0);
    const [x, y] = turn(a, reach * between(r, 0.5, 1) * Math.sqrt(t));
    return at(
      x,
      y + t * t * reach * 0.7,
      shape('M-6 3L-4 -5L4 -6L7 1L2 6Z', pick(r, EARTH), `stroke="${ink[900]}" stroke-width="1.4"`),
      between(r, 0.7, 1.6),
      t * 300,
    );
  }).join('');
}

const cloud = (t: number, color: string, reach: number, seed: string) => {
  const r = random(seed);
  const puff = () => {
    const [x, y] = turn(between(r, 0, 6.28), reach * t * between(r, 0.5, 1));
    return circle(x, y, between(r, 10, 22) * (0.5 + t), color);
  };
  return faded(0.7 * (1 - t), count(12, puff).join(''));
};

const dig = (t: number) => cloud(t, '#C9A77A', 46, 'dig') + faded(1 - t * t * t, clods(t, 14, 66, 'dig'));

function blast(t: number): string {
  const heat = Math.min(1, t * 2.4);
  return (
    cloud(t, '#3A302C', 130, 'blast') +
    faded(
      1 - t,
      circle(0, 0, 30 + 110 * heat, glow([0, FIRE[0]], [0.4, FIRE[1]], [0.8, FIRE[2], 0.8], [1, FIRE[2], 0])) +
        at(0, 0, burst(t, FIRE[2], 'blast'), 1.7),
    ) +
    faded(1 - t * t, clods(t, 26, 170, 'blast'))
  );
}

/** Light breaks out of the ground. */
const treasure = (t: number) =>
  faded(
    hill(0.12 + t * 0.88),
    circle(0, 0, 60 + 90 * t, glow([0, '#FFFFFF'], [0.3, gold[100], 0.9], [1, gold[300], 0])) +
      at(0, 0, rays(t), 2) +
      rect(-16 - 20 * t, -180, 32 + 40 * t, 190, gold[100], 12, 'opacity=".35"'),
  ) + clods(t, 12, 110, 'treasure');

/** Rings of light rise out of the steps. */
function way(t: number): string {
  const ring = (i: number) => {
    const phase = (t + i / 3) % 1;
    const rim = `stroke="${gold[100]}" stroke-width="3" opacity="${hill(phase)}"`;
    return oval(0, 30 - phase * 70, 34 - phase * 12, 11 - phase * 4, 'none', rim);
  };
  return count(3, ring).join('');
}

/** A wave of dust goes over the board. */
const collapse = (t: number) =>
  faded(
    hill(t),
    cloud(t * 0.8, '#C9A77A', 170, 'fall') +
      at(0, 0, cloud(t * 0.5, '#8A6A4A', 170, 'fall deep'), 1.2) +
      clods(t, 30, 170, 'fall'),
  );

/** The pick comes down, and stones fly. */
const strike = (t: number) =>
  (t > 0.45 ? dig((t - 0.45) / 0.55) : '') + at(70, -10, at(-30, -46, objects.pick, 2), 1, 40 - 80 * hill(t * 1.1));

/** A brush sweeps the dust away. */
function sweep(t: number): string {
  const x = Math.sin(t * Math.PI * 2) * 34;
  const brush =
    rect(-5, -74, 10, 50, '#8F5A38', 4, `stroke="${ink[900]}" stroke-width="2"`) +
    shape('M-14 -26H14L18 4Q0 12 -18 4Z', '#E9D6A8', `stroke="${ink[900]}" stroke-width="2"`) +
    stroked('M-8 -20L-10 2M0 -20V5M8 -20L10 2', '#A98C5C', 2);
  return cloud((t * 2) % 1, '#C9A77A', 40, 'sweep') + at(x, 0, brush, 1.2, x * 0.5);
}

const large = { width: 400, height: 400 };

export const digEffects: Record<string, Effect> = {
  ancient_lottery: once(dig, 12),
  ancient_bomb: once(blast, 16, 1, large),
  ancient_final: once(treasure, 20, 1, large),
  ancient_next: loop(way, 16, 2),
  ancient_refresh: once(collapse, 20, 2, large),
  tie_heavy: once(strike, 14, 1, { width: 380, height: 300 }),
  tie_gently: once(sweep, 20, 1, { width: 260, height: 260 }),
};
