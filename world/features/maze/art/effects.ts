import { at, between, faded, glow, oval, type Point, random, ribbon, shape } from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import { hill } from '../../../art/marks';
import { alpha, times } from '../../../art/places/land';
import { gold, ink } from '../../../art/tokens';

const [FRAMES, TICKS] = [22, 3];
const HALF = 320;

/** A wide stroke of ink, drawn from left to right. The name of the level stands on it. */
function stroke(t: number): string {
  const drawn = Math.min(1, t * 5);
  const gone = Math.max(0, (t - 0.72) / 0.28);
  const r = random('levelName');
  const end = -HALF + 2 * HALF * drawn;
  const spine = times(9, (i): Point => [-HALF + ((end + HALF) * i) / 8, 8 + Math.sin(i * 1.3) * 5]);
  const widths = times(9, (i) => Math.max(2, 66 * Math.sin(((i + 0.8) / 9.4) * Math.PI) ** 0.4));
  const dust = times(16, () => {
    const [x, y] = [between(r, -HALF, HALF), between(r, -70, 70)];
    return x < end ? at(x, y - t * 24, oval(0, 0, 4, 4, gold[300], alpha(between(r, 0.4, 0.9)))) : '';
  });
  const body =
    drawn > 0.04
      ? shape(ribbon(spine, widths), ink[900], alpha(0.78)) +
        shape(
          ribbon(
            spine.map(([x, y]): Point => [x, y + 62]),
            widths.map((width) => width / 14),
          ),
          gold[500],
          alpha(0.9),
        )
      : '';
  return faded(1 - gone, body + dust.join(''));
}

/** Light runs along the line that says that the way is free. */
const met = (t: number) => oval(-120 + 240 * t, 0, 70, 20, glow([0, gold[100], 0.55 * hill(t)], [1, gold[100], 0]));

export const mazeEffects: Record<string, Effect> = {
  effect_place_name: once(stroke, FRAMES, TICKS, { width: 2 * HALF + 40, height: 220 }),
  maze_target: loop(met, 20, 3, { width: 286, height: 46 }),
};
