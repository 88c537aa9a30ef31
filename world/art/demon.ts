/**
 * Demons are spilled ink: a soft black body without an edge, and a bone mask. Feet at (0, 0), about 200 high, looking
 * to the right.
 */
import {
  at,
  between,
  blob,
  circle,
  type Point,
  pick,
  pts,
  type Random,
  random,
  ribbon,
  shape,
  stroked,
  wash,
} from './draw';
import { ink, seal } from './tokens';

export const forms = ['brute', 'serpent', 'weaver', 'wraith'] as const;
export type Form = (typeof forms)[number];
const black = '#161923';
const bodyInk = wash([0, '#12141C'], [0.66, '#1C202B'], [1, '#2B3140', 0]);
const haze = wash([0, '#2B3140', 0.5], [0.7, '#2B3140', 0.4], [1, '#2B3140', 0]);

const soft = (d: string) => shape(d, haze);
const limb = (p: Point[], widths: number[]) => shape(ribbon(p, widths), black);
const stretched = (p: Point[], x: number, y: number, down = 0) => p.map((q): Point => [q[0] * x, q[1] * y + down]);
const mix = (a: Point, b: Point, t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];

const claw = ([x, y]: Point, dx: number, dy: number) =>
  [-1, 0, 1]
    .map((k) => {
      const spine = pts(
        `${x} ${y}, ${x + dx * 9 + k * 7 * dy} ${y + dy * 10 + k * 7 * dx}, ${x + dx * 22 + k * 8 * dy} ${y + dy * 22 + k * 8 * dx}`,
      );
      return shape(ribbon(spine, [7, 5, 0.4]), '#E9DCBF', `stroke="${ink[900]}" stroke-width="1.1"`);
    })
    .join('');

/** The bone mask, around (0, 0). */
export function mask(r: Random, long: boolean): string {
  const edge = `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`;
  const bone = wash([0, '#FBF4E2'], [1, '#C4AC82']);
  const eyes = pick(r, [1, 2, 2, 3]);
  const horns = pick(r, [1, 2, 2, 4]);
  const horn = (x: number, y: number, lean: number, l: number) =>
    shape(
      ribbon(
        pts(`${x} ${y}, ${x + lean} ${y - l * 0.35}, ${x + lean * 0.9} ${y - l * 0.72}, ${x + lean * 0.45} ${y - l}`),
        [13, 11, 7, 0.4],
      ),
      bone,
      edge,
    ) + stroked(`M${x + lean * 0.45 - 5} ${y - l * 0.2}l9 3M${x + lean * 0.9 - 4} ${y - l * 0.42}l8 2`, ink[500], 1);
  const plate: Point[] = long
    ? pts('-20 -16, 1 -25, 24 -16, 22 2, 14 18, 8 42, 2 44, -4 20, -17 4')
    : pts('-23 -15, 1 -25, 27 -15, 27 2, 20 20, 4 29, -12 21, -22 4');
  const socket = (s: number, x: number) =>
    at(
      x,
      0,
      shape('M-10 -8L5 -1Q5 7 -3 7Q-10 5 -10 -8Z', ink[900]) +
        shape(ribbon(pts('-7 -2, -2 1.6, 3 2.4'), [0.5, 4.4, 0.5]), '#FFD65A'),
      `${s} 1`,
    );
  const gaze =
    eyes === 1
      ? at(
          4,
          -1,
          shape('M-13 0Q2 -13 15 0Q2 10 -13 0Z', ink[900]) +
            `<ellipse cx="1.5" cy="-1" rx="5" ry="5.4" fill="#FFD65A"/><ellipse cx="2" cy="-1" rx="1.4" ry="4.6" fill="${ink[900]}"/>`,
        )
      : socket(1, -6) +
        socket(-1, 15) +
        (eyes === 3 ? at(4, -13, shape('M0 -7Q5 0 0 7Q-5 0 0 -7Z', ink[900]) + circle(0, 0, 2, '#FFD65A')) : '');
  const mouth = long
    ? stroked('M-4 20L14 17M-1 28L11 26M1 35L9 34', ink[900], 2)
    : shape('M-14 12L-9 15L-5 12L0 16L5 12L10 16L14 12L19 14Q16 24 4 24Q-10 24 -14 12Z', ink[900]) +
      shape('M-8 23L-6 18L-3 23.6ZM8 24L11 18L13 22Z', '#FBF4E2');
  return (
    (horns === 1
      ? horn(4, -20, 9, 48)
      : horn(-15, -15, -26, 46) +
        horn(21, -15, 26, 46) +
        (horns === 4 ? horn(-7, -21, -9, 34) + horn(13, -21, 10, 34) : '')) +
    shape(blob(plate), bone, edge) +
    shape(
      ribbon(pts('-17 8, -15 14, -11 19'), [3.6, 3, 0.5]) + ribbon(pts('23 8, 21 14, 18 18'), [3.6, 3, 0.5]),
      seal[500],
    ) +
    gaze +
    mouth +
    stroked('M16 -21L12 -13L16 -9L13 -4', ink[500], 1.1)
  );
}

/** What the forms share. Drops and smoke are drawn from the same seed in every pose, so that only the limbs move. */
class Spill {
  private readonly glow: string;
  readonly drops: string;
  readonly smoke: string;

  constructor(readonly r: Random) {
    this.glow = pick(r, ['#E4573A', '#4FB39F', '#9C74D6', '#E0A238']);
    const drop = () => circle(between(r, -76, 76), between(r, -176, -6), between(r, 1, 4), black, 'opacity=".65"');
    this.drops = Array.from({ length: 9 }, drop).join('');
    this.smoke = Array.from({ length: 8 }, (_, i) => {
      const x = -52 + i * 15 + between(r, -5, 5);
      const wisp = pts(`${x * 0.6} -46, ${x} -16, ${x + between(r, -14, 14)} ${between(r, 0, 10)}`);
      return shape(ribbon(wisp, [22, 12, 0.5]), '#1D212C', 'opacity=".5"');
    }).join('');
  }

  mane([x, y]: Point, from: number, to: number, length: number): string {
    return Array.from({ length: 9 }, (_, i) => {
      const a = from + ((to - from) * i) / 8;
      const l = length * between(this.r, 0.75, 1.2);
      const middle = `${x + Math.cos(a) * l * 0.6} ${y + Math.sin(a) * l * 0.6}`;
      const tip = `${x + Math.cos(a - 0.3) * l} ${y + Math.sin(a - 0.3) * l}`;
      return limb(pts(`${x} ${y}, ${middle}, ${tip}`), [24, 14, 0.4]);
    }).join('');
  }

  cracks(x: number, y: number, s: number): string {
    const crack = (k: number) =>
      pts(`${x + k * 17 * s} ${y - 24 * s}, ${x + k * 13 * s - 5} ${y}, ${x + k * 20 * s} ${y + 22 * s}`);
    return [-1, 0, 1].map((k) => shape(ribbon(crack(k), [0.5, 4.4, 0.5]), this.glow)).join('');
  }

  vein(p: Point[]): string {
    return shape(ribbon(p, [0.5, 5, 5, 5, 4, 0.5]), this.glow, 'opacity=".8"');
  }
}

type Draw = (ink: Spill, reach: number) => string;

const serpent: Draw = (s, reach) => {
  const neck = `${2 + reach * 30} ${-138 + reach * 10}, ${20 + reach * 50} ${-134 + reach * 16}`;
  const spine = pts(`-64 -4, -10 -12, 44 -26, 34 -62, -20 -74, -30 -112, ${neck}`);
  const widths = [2, 34, 42, 40, 38, 34, 30, 20];
  const fins = spine
    .slice(1, 6)
    .map(([x, y]) => limb(pts(`${x} ${y}, ${x - 18} ${y - 26}, ${x - 34} ${y - 30}`), [24, 12, 0.4]));
  const [headX, headY] = spine[7];
  const edge = spine.map(([x, y]): Point => [x - 3, y + 4]);
  return (
    soft(
      ribbon(
        edge,
        widths.map((w) => w + 16),
      ),
    ) +
    s.drops +
    fins.join('') +
    limb(spine, widths) +
    s.vein(spine.slice(1, 7)) +
    s.mane(spine[7], -3.6, -1.2, 46) +
    at(headX + 6, headY, mask(s.r, true), 1, -14 + reach * 10)
  );
};

const weaver: Draw = (s, reach) => {
  const top: Point = [14 + reach * 22, -98];
  const leg = (side: number, i: number) => {
    const front = side > 0 ? reach : 0;
    const foremost = i ? 0 : front;
    const p = [
      `${side * 18} ${-84 + i * 10}`,
      `${side * (50 + i * 12)} ${-132 + i * 26 - front * 26}`,
      `${side * (70 + i * 9) + front * 18} ${-62 + i * 12 - foremost * 50}`,
      `${side * (62 + i * 14) + front * 30} ${-foremost * 58}`,
    ];
    return limb(pts(p.join()), [15, 11, 8, 0.5]);
  };
  const legs = (side: number) => [0, 1, 2].map((i) => leg(side, i)).join('');
  const sack = pts('-50 -70, -44 -116, -6 -134, 32 -116, 40 -74, 10 -44, -26 -42');
  return (
    soft(blob(stretched(sack, 1.2, 1.05, 8))) +
    s.drops +
    legs(-1) +
    shape(blob(sack), black) +
    s.cracks(-18, -92, 0.9) +
    legs(1) +
    s.mane(top, -2.9, -0.4, 40) +
    at(top[0] + 4, top[1], mask(s.r, false), 0.95, reach * 8)
  );
};

const wraith: Draw = (s, reach) => {
  const [x, y] = [6 + reach * 30, -150 + reach * 12];
  const cloak = pts(`${x - 20} ${y + 4}, ${x + 20} ${y + 6}, 34 -92, 40 -40, 48 0, 0 8, -46 2, -34 -44, -28 -92`);
  const arm = (side: number) => {
    const hand: Point = side > 0 ? [58 + reach * 34, -92 - reach * 16] : [-50, -64];
    const elbow: Point = [side * 44, side > 0 ? -118 - reach * 16 : -100];
    return (
      claw(hand, side > 0 ? 0.9 : -0.3, side > 0 ? 0.35 : 0.95) +
      limb([[side * 16 + reach * 18, -122], elbow, hand], [17, 12, 10])
    );
  };
  const strand = (i: number) => {
    const middle = `${x - 34 + i * 11 - reach * 20} ${y + 44}`;
    const tip = `${x - 44 + i * 13 - reach * 34} ${y + between(s.r, 70, 104)}`;
    return limb(pts(`${x - 14 + i * 6} ${y}, ${middle}, ${tip}`), [13, 9, 0.4]);
  };
  return (
    soft(blob(stretched(cloak, 1.25, 1))) +
    s.drops +
    s.smoke +
    arm(-1) +
    shape(blob(cloak), bodyInk) +
    [0, 1, 2, 3, 4, 5].map(strand).join('') +
    s.cracks(2 + reach * 8, -80, 0.8) +
    arm(1) +
    at(x + 4, y, mask(s.r, true), 0.9, 6 + reach * 8)
  );
};

const brute: Draw = (s, reach) => {
  const [x, y] = [14 + reach * 26, -124 + reach * 14];
  const wide = between(s.r, 1, 1.2);
  const left = `-34 -16, -50 -62, ${-54 + reach * 14} -112, ${-24 + reach * 18} -146`;
  const right = `${52 + reach * 10} -108, 46 -56, 32 -12`;
  const back = pts(`0 6, ${left}, ${x + 18} ${y - 20}, ${right}`).map((p): Point => [p[0] * wide, p[1]]);
  const arm = (side: number) => {
    const shoulder: Point = [side * 40 * wide + reach * 12, -112];
    const [a, b] = shoulder;
    const front = side > 0 ? reach : 0;
    const elbow = mix([a + side * 28, b + 30], [a + 34, b - 24], front);
    const hand = mix([a + side * 20, b + 74], [a + 70, b + 4], front);
    return claw(hand, side * 0.1 + front * 0.7, 1 - front * 0.4) + limb([shoulder, elbow, hand], [34, 25, 20]);
  };
  const spike = (i: number) => {
    const [a, b] = [-48 * wide + i * 17 + reach * 12, -112 - i * 9];
    return limb(pts(`${a} ${b + 14}, ${a - 12} ${b - 12}, ${a - 24} ${b - 24 - between(s.r, 0, 14)}`), [20, 11, 0.4]);
  };
  return (
    soft(blob(stretched(back, 1.22, 1.03))) +
    s.drops +
    s.smoke +
    [0, 1, 2, 3, 4].map(spike).join('') +
    arm(-1) +
    shape(blob(back), bodyInk) +
    s.cracks(2, -66, 1) +
    s.mane([x, y], -2.9, -0.2, 46) +
    arm(1) +
    at(x + 4, y, mask(s.r, false), 1, reach * 10)
  );
};

const draws: Record<Form, Draw> = { brute, serpent, weaver, wraith };
export const formOf = (id: string | number): Form => pick(random(`form${id}`), forms);

/** `reach` goes from 0, at rest, to 1, striking. */
export const demon = (id: string | number, reach = 0, form = formOf(id)) =>
  draws[form](new Spill(random(`demon${id}`)), reach);
