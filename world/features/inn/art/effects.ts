/** The clips of the inn: trouble and the work against it, and hawking. */
import { at, circle, edge, faded, glow, rect, shape, stroked, text } from '../../../art/draw';
import { type Effect, loop, once } from '../../../art/effect';
import { flame, hill, smoke } from '../../../art/marks';
import { objects } from '../../../art/object';
import { alpha, d, times, wood } from '../../../art/places/land';
import { gold, ink, paper, seal } from '../../../art/tokens';
import { steam } from './fixtures';
import { beater, crying, gong } from './people';

/**
 * A full turn. The sine of t * ROUND is the same at t 0 and 1, so a loop closes without a jump.
 */
const ROUND = 2 * Math.PI;
/**
 * Keeps an opacity within 0 and 1, as the fades below run past both ends. The plus makes a number
 * again of the string from toFixed.
 */
const share = (value: number) => +Math.max(0, Math.min(1, value)).toFixed(2);

function cracked(t: number): string {
  const crack = 'M-6 -34L6 -18L-8 -4L8 10L-2 30M6 -18L24 -24M-8 -4L-28 2';
  const chips = times(4, (i) => {
    // The chips follow each other a quarter of the loop apart. Each is solid until age 0.375 and
    // gone at 1, so its leap back to the top isn't seen.
    const age = (t + i / 4) % 1;
    return faded(
      share(1.6 - age * 1.6),
      at((i - 1.5) * (14 + age * 16), age * 46, rect(-7, -2, 14, 5, wood.light, 1, edge(1.4)), 1, age * 200 + i * 50),
    );
  });
  const splinter = shape('M-30 -6H22L30 -2L22 1L28 6H-30Z', wood.light, edge());
  // The same crack is drawn wide and pale, then narrow and dark, which leaves a light rim on both
  // sides.
  return (
    stroked(crack, paper[100], 8) +
    stroked(crack, ink[900], 4.5) +
    at(34, 30, splinter, 1, 50 + Math.sin(t * ROUND) * 9) +
    chips.join('')
  );
}

function cobweb(t: number): string {
  const corner = (i: number, reach: number) =>
    d`${Math.cos((i * ROUND) / 8) * reach} ${Math.sin((i * ROUND) / 8) * reach}`;
  // Eight spokes, but nine corners to a ring: the ninth falls on the first again and closes it.
  const web =
    times(8, (i) => `M0 0L${corner(i, 58)}`).join('') +
    [18, 33, 48].map((reach) => `M${times(9, (i) => corner(i, reach)).join('L')}`).join('');
  // Moves between 22 and 50, so the spider stays below 10, where its thread begins.
  const drop = 36 + Math.sin(t * ROUND) * 14;
  const legs = stroked('M-14 -8L0 0L14 -8M-16 1H16M-13 10L0 0L13 10', ink[900], 2.2);
  const spider = legs + circle(0, 0, 9, ink[900]) + circle(-3, 2, 2, '#FFD65A') + circle(3, 2, 2, '#FFD65A');
  return (
    stroked(web, ink[900], 3.6, alpha(0.4)) +
    stroked(web, paper[50], 1.8) +
    stroked(d`M14 10V${drop}`, paper[50], 1.6) +
    at(14, drop, spider)
  );
}

/**
 * An x of 0 marks the middle flame, which is larger, stands higher and is drawn last, in front of
 * the others. They burn a third of the loop apart, so they don't flicker as one.
 */
const burning = (t: number) =>
  circle(0, 0, 100, glow([0, '#FFB04A', 0.7], [1, '#FFB04A', 0])) +
  [-44, 40, 0].map((x, i) => at(x, x ? 0 : -14, flame((t + i / 3) % 1, '#E8641E'), x ? 0.5 : 0.72)).join('') +
  at(0, -56, steam(t, 50, ink[500]), 1.4);

/** A tool goes to and fro in a cloud of dust. */
const working = (tool: string, dust: string) => (t: number) =>
  at(0, 10, smoke((t * 2) % 1, dust, 'work'), 0.7) +
  at(26, 8, at(-18, -30, tool, 1.3), 1, Math.sin(t * ROUND * 3) * 32);

const broom =
  stroked('M18 -34L-2 8', ink[900], 7) +
  stroked('M18 -34L-2 8', wood.light, 3.6) +
  shape('M-6 2L6 8L2 32L-26 20Z', '#D9B66E', edge());

/**
 * The fire fades faster than the clip runs and is gone at about t 0.77, which leaves the end to
 * the steam.
 */
function dousing(t: number): string {
  const bucket = shape('M-22 -20H22L17 22H-17Z', wood.plain, edge()) + stroked('M-20 -8H20M-18 12H18', ink[700], 3);
  const drops = times(7, (i) => {
    const age = (t * 2 + i / 7) % 1;
    // Drops move left evenly and fall with the square of their age, which bends their path. From
    // (26, -64) the first lands at (-14, 26) and the last at (-68, 26).
    return at(26 - age * (40 + i * 9), -64 + age * age * 90, objects.drop, 0.42);
  });
  return (
    faded(share(1 - t * 1.3), burning(t)) +
    at(0, 0, smoke(t, paper[50], 'steam'), 0.8) +
    drops.join('') +
    at(54, -70, bucket, 1, -40 - hill(t) * 60)
  );
}

/** Rings of sound that leave (0, 0) to the right. */
const rings = (t: number, reach: number) =>
  times(3, (i) => {
    const age = (t + i / 3) % 1;
    // Starts at half the reach, clear of the mouth: with 78 a ring grows from 39 to 78.
    const r = reach * (0.5 + age * 0.5);
    return stroked(
      d`M${r * 0.7} ${-r * 0.7}A${r} ${r} 0 0 1 ${r * 0.7} ${r * 0.7}`,
      gold[100],
      6 - age * 4,
      alpha(share(1.2 - age)),
    );
  }).join('');

/**
 * The cry swells to 1 at t 0.2, where both branches meet, sinks to 0 at 0.6 and rests until the
 * loop begins again.
 */
const crier = (t: number) =>
  at(-30, 0, at(70, -104, rings(t, 78)) + crying(t < 0.2 ? t * 5 : Math.max(0, 1.5 - t * 2.5)));

/** The great gong comes, is beaten twice, and goes. */
function greatGong(t: number): string {
  // Time within one beat, which lasts 0.4 of the clip; waves, swelling, swing and beater all
  // follow it.
  const beat = (t * 2.5) % 1;
  // Two waves, half a beat apart. At their widest they reach 192, just inside the half width of
  // 200 that the clip has.
  const waves = times(2, (i) => {
    const age = (beat + i / 2) % 1;
    return circle(
      0,
      0,
      112 + age * 80,
      'none',
      `stroke="${gold[100]}" stroke-width="${(9 - age * 7).toFixed(1)}" ${alpha(share(1 - age))}`,
    );
  });
  const face = at(0, 0, gong, 2.2) + text(0, -2, '客', { size: 58, color: seal[700], align: 'middle' });
  const bow =
    shape('M0 -110C-50 -160 -70 -104 0 -110C70 -104 50 -160 0 -110Z', seal[500], edge(3)) +
    circle(0, -112, 10, seal[700], edge(3));
  // The gong is 1.06 times its size as a beat begins and shrinks back to 1 by its end. The beater
  // is drawn last, to pass in front.
  const body =
    waves.join('') +
    at(0, 0, face + bow, +(1 + (1 - beat) * 0.06).toFixed(2), Math.sin(beat * ROUND) * 4) +
    at(128, 128, beater, 2.2, -46 + hill(beat) * 44);
  // Grows from 0.6 to full size in the first tenth of the clip.
  return at(0, 0, body, +Math.min(1, 0.6 + t * 4).toFixed(2));
}

/**
 * Troubles and the crier loop; the work and the great gong play once, as dousing run again would
 * bring the fire back. The crier's origin is left of the middle, which leaves 150 on the right for
 * rings that reach -30 + 70 + 78 = 118.
 */
export const innEffects: Record<string, Effect> = {
  inn_trouble_broken: loop(cracked, 10, 3),
  inn_trouble_fire: loop(burning, 10, 2),
  inn_trouble_cobweb: loop(cobweb, 10, 5),
  inn_work_hammer: once(working(objects.hammer, paper[200]), 18, 2),
  inn_work_water: once(dousing, 16, 2),
  inn_work_broom: once(working(broom, paper[300]), 18, 2),
  inn_yaohe_big: loop(crier, 10, 2, { width: 280, height: 260, origin: [130, 240], align: 0 }),
  inn_yaohe_full: once(greatGong, 20, 3, { width: 400, height: 400 }),
};
