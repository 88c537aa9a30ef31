/** The lights of talent, cultivation and resonance. */
import { at, between, circle, glow, oval, random, ribbon, shape, stroked } from '../../../art/draw';
import { loop, once } from '../../../art/effect';
import { count, hill, success, turn } from '../../../art/marks';

const [LIGHT, WARM] = ['#FFFDF0', '#FFD978'];
const ROUND = 2 * Math.PI;

const mote = (x: number, y: number, r: number) => circle(x, y, r, glow([0, LIGHT], [0.4, WARM, 0.8], [1, WARM, 0]));

/** Runs 230 to the right, with two threads wound about it. */
function beam(t: number): string {
  const head = 20 + 210 * Math.min(1, t * 1.15);
  const tail = Math.max(0, head - 170);
  const along = (sway: number) =>
    count(13, (i): [number, number] => {
      const x = tail + ((head - tail) * i) / 12;
      return [x, Math.sin(x / 22 - t * 9) * sway * hill(i / 12)];
    });
  const taper = (width: number) => count(13, (i) => 0.5 + (width * i) / 12);
  return (
    shape(ribbon(along(0), taper(34)), WARM, 'opacity=".35"') +
    shape(ribbon(along(0), taper(13)), LIGHT) +
    stroked(ribbon(along(20), taper(2)), WARM, 2) +
    stroked(ribbon(along(-20), taper(2)), WARM, 2) +
    mote(head, 0, 34)
  );
}

/** Five strokes whirl into the middle, which then bursts. */
function whirl(t: number): string {
  const reach = 230 * (1 - Math.min(1, t / 0.75) ** 2);
  const strokes = count(5, (arm) => {
    const spine = count(10, (i) => turn((arm * ROUND) / 5 - t * 9 + i * 0.11, reach + i * 4));
    return shape(
      ribbon(
        spine,
        count(10, (i) => 18 - i * 1.9),
      ),
      WARM,
      `opacity="${(0.9 * hill(t / 0.85)).toFixed(2)}"`,
    );
  });
  const burst = Math.max(0, (t - 0.65) / 0.35);
  const wave = circle(0, 0, 30 + 230 * burst, 'none', `stroke="${LIGHT}" stroke-width="${16 * hill(burst)}"`);
  return strokes.join('') + mote(0, 0, 30 + 200 * hill(t * t)) + (burst ? wave : '');
}

/** Motes flow 150 down, from a ball towards the middle of the ring. */
function stream(t: number): string {
  const r = random('resonance stream');
  const motes = count(9, () => {
    const age = (t + r()) % 1;
    return mote(between(r, -16, 16) * (1 - age), 70 + age * 110, 4 + 9 * hill(age));
  });
  return oval(0, 125, 13, 72, glow([0, LIGHT, 0.8], [0.5, WARM, 0.35], [1, WARM, 0])) + motes.join('');
}

/** Lights circle on a flat ring. */
function circling(t: number): string {
  const motes = count(24, (i) => {
    const [x, y] = turn(((Math.floor(i / 8) + t) * ROUND) / 3 - (i % 8) * 0.12, 104);
    return mote(x, y * 0.34, 15 - (i % 8) * 1.5);
  });
  return at(
    0,
    0,
    oval(0, 0, 104, 35, 'none', `stroke="${WARM}" stroke-width="1.6" opacity=".6"`) + motes.join(''),
    1,
    -12,
  );
}

/** Three tongues behind a star, whose middle lies 10 below. */
function starFire(t: number): string {
  const tongues = [-1, 1, 0].map((side) => {
    const swing = Math.sin(t * ROUND + side * 2);
    const height = (side ? 32 : 46) + 5 * swing;
    const spine = count(6, (i): [number, number] => [side * (8 + i * 2.4) + swing * i * 0.8, 14 - (height * i) / 5]);
    return shape(ribbon(spine, [16, 24, 20, 13, 6, 0.5]), side ? '#F08B2E' : '#E8705A', 'opacity=".85"');
  });
  return circle(0, 10, 34, glow([0.4, '#FFB53C', 0.7], [1, '#FFB53C', 0])) + tongues.join('');
}

export const resonanceEffects = {
  talent_upgrade_fire: loop(starFire, 12, 2, { width: 80, height: 96 }),
  foster_light: once(beam, 9, 1, { width: 310, height: 80, origin: [36, 40] }),
  foster_text_2: once((t) => success(t, WARM), 14),
  foster_breach_rotate: once(whirl, 16, 2, { width: 560, height: 560 }),
  resonate_light_line: loop(stream, 16, 2, { width: 64, height: 200, origin: [32, 0] }),
  ui_resonate_xuanzhuanguangquan: loop(circling, 16, 2, { width: 250, height: 140 }),
};
