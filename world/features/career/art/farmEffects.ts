/** Help for a plot: water over dry soil, and smoke against worms. */
import { at, edge, oval, shape, stroked } from '../../../art/draw';
import { type Effect, once } from '../../../art/effect';
import { count, hill, smoke } from '../../../art/marks';
import { objects } from '../../../art/object';
import { wood } from '../../../art/places/land';
import { ink } from '../../../art/tokens';

const can =
  shape('M-24 -18H18L22 20H-28Z', '#5B9CC4', edge(2.4)) +
  stroked('M18 6L46 -14', ink[900], 11) +
  stroked('M18 6L46 -14', '#5B9CC4', 6.6) +
  shape('M40 -24L56 -12L48 -4L36 -16Z', '#8FC1DE', edge(2)) +
  stroked('M-24 -12Q-44 -20 -28 8', ink[900], 5);

const watering = (t: number) =>
  at(-34, -60 + hill(t) * 6, can, 0.9, 20 + hill(t) * 14) +
  count(14, (i) => {
    // Each drop falls twice in one run, and the drops follow each other by a fourteenth of a fall.
    // At t = 0.25 drop 7 has (0.5 + 0.5) % 1 = 0 and starts again at the top. As it falls it
    // drifts left and shrinks from 0.26 to about 0.18.
    const age = (t * 2 + i / 14) % 1;
    return at(14 + (i % 5) * 11 - age * 8, -58 + age * 74, objects.drop, 0.26 * (1 - age * 0.3));
  }).join('') +
  oval(20, 20, 60 * hill(t), 14 * hill(t), '#8FC1DE', 'opacity=".5"');

const broom =
  stroked('M0 -30V10', ink[900], 7) +
  stroked('M0 -30V10', wood.light, 3.8) +
  shape('M-12 8H12L18 34H-18Z', '#D9B66E', edge(2));
/**
 * The broom makes three full swings of 34 degrees to either side and is upright at both ends of
 * the run.
 */
const sweeping = (t: number) =>
  at(0, 0, smoke(t, '#8DBB4F', 'worms'), 0.9) + at(10, -20, broom, 1, Math.sin(t * Math.PI * 6) * 34);

export const farmEffects: Record<string, Effect> = {
  farm_water: once(watering, 16, 2),
  farm_worm: once(sweeping, 14, 2),
};
