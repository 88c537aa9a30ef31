import { at, circle, faded, glow, shape } from '../../../art/draw';
import { type Effect, loop } from '../../../art/effect';
import { count, hill, turn } from '../../../art/marks';
import { gold, paper } from '../../../art/tokens';

const spark = (r: number) => circle(0, 0, r, glow([0, paper[50]], [0.35, gold[100], 0.8], [1, gold[300], 0]));

/** Two lights run half around the seal, and leave it to itself again. */
function runners(t: number): string {
  const tail = count(12, (i) => {
    const [x, y] = turn(Math.PI * (t - i * 0.022), 128);
    return at(x, y, spark(17 - i), 1) + at(-x, -y, spark(17 - i), 1);
  });
  const ring = circle(0, 0, 128, 'none', `stroke="${gold[100]}" stroke-width="2" opacity=".5"`);
  return faded(hill(t), ring + tail.join(''));
}

/** Rays around a round box; they leave its middle free. */
function halo(t: number): string {
  const ray = shape('M-5 -48L0 -66L5 -48Z', gold[100]);
  const light = circle(0, 0, 66, glow([0.6, gold[300], 0], [0.7, gold[300], 0.9], [1, gold[300], 0]));
  return faded(0.55 + 0.45 * hill(t), light) + count(12, (i) => at(0, 0, ray, 1, (i + t) * 30)).join('');
}

export const sharpEffects: Record<string, Effect> = {
  sharp_plus_seal_light: loop(runners, 24, 2, { width: 300, height: 300 }),
  sharp_plus_box: loop(halo, 12, 3, { width: 140, height: 140 }),
};
