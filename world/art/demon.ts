/**
 * Demons are spilled ink: a soft black body without an edge, and a bone mask. Feet at (0, 0), about 200 high, looking to the right.
 */
import { at, between, blob, circle, type Point, pick, type Random, random, ribbon, shape, stroked, wash } from './draw';
import { ink, seal } from './tokens';

export type Form = 'brute' | 'serpent' | 'weaver' | 'wraith';
const black = '#161923';
const claw = (h: Point, dx: number, dy: number) =>
  [-1, 0, 1]
    .map((k) =>
      shape(
        ribbon(
          [
            h,
            [h[0] + dx * 9 + k * 7 * dy, h[1] + dy * 10 + k * 7 * dx],
            [h[0] + dx * 22 + k * 8 * dy, h[1] + dy * 22 + k * 8 * dx],
          ],
          [7, 5, 0.4],
        ),
        '#E9DCBF',
        `stroke="${ink[900]}" stroke-width="1.1"`,
      ),
    )
    .join('');

/** The bone mask, around (0, 0). */
function mask(r: Random, long: boolean): string {
  const edge = `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`,
    bone = wash([
      [0, '#FBF4E2'],
      [1, '#C4AC82'],
    ]),
    eyes = pick(r, [1, 2, 2, 3]),
    horns = pick(r, [1, 2, 2, 4]);
  const horn = (x: number, y: number, lean: number, l: number) =>
    shape(
      ribbon(
        [
          [x, y],
          [x + lean, y - l * 0.35],
          [x + lean * 0.9, y - l * 0.72],
          [x + lean * 0.45, y - l],
        ],
        [13, 11, 7, 0.4],
      ),
      bone,
      edge,
    ) + stroked(`M${x + lean * 0.45 - 5} ${y - l * 0.2}l9 3M${x + lean * 0.9 - 4} ${y - l * 0.42}l8 2`, ink[500], 1);
  const plate: Point[] = long
    ? [
        [-20, -16],
        [1, -25],
        [24, -16],
        [22, 2],
        [14, 18],
        [8, 42],
        [2, 44],
        [-4, 20],
        [-17, 4],
      ]
    : [
        [-23, -15],
        [1, -25],
        [27, -15],
        [27, 2],
        [20, 20],
        [4, 29],
        [-12, 21],
        [-22, 4],
      ];
  const socket = (s: number, x: number) =>
    at(
      x,
      0,
      shape('M-10 -8L5 -1Q5 7 -3 7Q-10 5 -10 -8Z', ink[900]) +
        shape(
          ribbon(
            [
              [-7, -2],
              [-2, 1.6],
              [3, 2.4],
            ],
            [0.5, 4.4, 0.5],
          ),
          '#FFD65A',
        ),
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
      ribbon(
        [
          [-17, 8],
          [-15, 14],
          [-11, 19],
        ],
        [3.6, 3, 0.5],
      ) +
        ribbon(
          [
            [23, 8],
            [21, 14],
            [18, 18],
          ],
          [3.6, 3, 0.5],
        ),
      seal[500],
    ) +
    gaze +
    mouth +
    stroked('M16 -21L12 -13L16 -9L13 -4', ink[500], 1.1)
  );
}

export function demon(
  id: string | number,
  pose: 'idle' | 'attack' = 'idle',
  form: Form = pick(random('form' + id), ['brute', 'serpent', 'weaver', 'wraith'] as const),
): string {
  const r = random('demon' + id),
    go = pose === 'attack' ? 1 : 0,
    glow = pick(r, ['#E4573A', '#4FB39F', '#9C74D6', '#E0A238']);
  const dark = wash([
      [0, '#12141C'],
      [0.66, '#1C202B'],
      [1, '#2B3140', 0],
    ]),
    soft = (d: string) =>
      shape(
        d,
        wash([
          [0, '#2B3140', 0.5],
          [0.7, '#2B3140', 0.4],
          [1, '#2B3140', 0],
        ]),
      ),
    limb = (p: Point[], w: number[]) => shape(ribbon(p, w), black);
  const drops = Array.from({ length: 9 }, () =>
    circle(between(r, -76, 76), between(r, -176, -6), between(r, 1, 4), black, 'opacity=".65"'),
  ).join('');
  const smoke = Array.from({ length: 8 }, (_, i) => {
    const x = -52 + i * 15 + between(r, -5, 5);
    return shape(
      ribbon(
        [
          [x * 0.6, -46],
          [x, -16],
          [x + between(r, -14, 14), between(r, 0, 10)],
        ],
        [22, 12, 0.5],
      ),
      '#1D212C',
      'opacity=".5"',
    );
  }).join('');
  const mane = (t: Point, from: number, to: number, l: number) =>
    Array.from({ length: 9 }, (_, i) => {
      const a = from + ((to - from) * i) / 8,
        k = l * between(r, 0.75, 1.2);
      return limb(
        [
          t,
          [t[0] + Math.cos(a) * k * 0.6, t[1] + Math.sin(a) * k * 0.6],
          [t[0] + Math.cos(a - 0.3) * k, t[1] + Math.sin(a - 0.3) * k],
        ],
        [24, 14, 0.4],
      );
    }).join('');
  const cracks = (x: number, y: number, s: number) =>
    [-1, 0, 1]
      .map((k) =>
        shape(
          ribbon(
            [
              [x + k * 17 * s, y - 24 * s],
              [x + k * 13 * s - 5, y],
              [x + k * 20 * s, y + 22 * s],
            ],
            [0.5, 4.4, 0.5],
          ),
          glow,
        ),
      )
      .join('');
  if (form === 'serpent') {
    const spine: Point[] = [
        [-64, -4],
        [-10, -12],
        [44, -26],
        [34, -62],
        [-20, -74],
        [-30, -112],
        [2 + go * 30, -138 + go * 10],
        [20 + go * 50, -134 + go * 16],
      ],
      w = [2, 34, 42, 40, 38, 34, 30, 20];
    const fins = spine
      .slice(1, 6)
      .map(([x, y]) =>
        limb(
          [
            [x, y],
            [x - 18, y - 26],
            [x - 34, y - 30],
          ],
          [24, 12, 0.4],
        ),
      )
      .join('');
    return (
      soft(
        ribbon(
          spine.map(([x, y]) => [x - 3, y + 4] as Point),
          w.map((v) => v + 16),
        ),
      ) +
      drops +
      fins +
      limb(spine, w) +
      shape(ribbon(spine.slice(1, 7), [0.5, 5, 5, 5, 4, 0.5]), glow, 'opacity=".8"') +
      mane(spine[7], -3.6, -1.2, 46) +
      at(spine[7][0] + 6, spine[7][1], mask(r, true), 1, -14 + go * 10)
    );
  }
  if (form === 'weaver') {
    const top: Point = [14 + go * 22, -98],
      legs = (s: number) =>
        [0, 1, 2]
          .map((i) =>
            limb(
              [
                [s * 18, -84 + i * 10],
                [s * (50 + i * 12), -132 + i * 26 - (s > 0 ? go * 26 : 0)],
                [s * (70 + i * 9) + (s > 0 ? go * 18 : 0), -62 + i * 12 - (s > 0 && !i ? go * 50 : 0)],
                [s * (62 + i * 14) + (s > 0 ? go * 30 : 0), s > 0 && !i ? -go * 58 : 0],
              ],
              [15, 11, 8, 0.5],
            ),
          )
          .join('');
    const sack: Point[] = [
      [-50, -70],
      [-44, -116],
      [-6, -134],
      [32, -116],
      [40, -74],
      [10, -44],
      [-26, -42],
    ];
    return (
      soft(blob(sack.map(([x, y]) => [x * 1.2, y * 1.05 + 8] as Point))) +
      drops +
      legs(-1) +
      shape(blob(sack), black) +
      cracks(-18, -92, 0.9) +
      legs(1) +
      mane(top, -2.9, -0.4, 40) +
      at(top[0] + 4, top[1], mask(r, false), 0.95, go * 8)
    );
  }
  if (form === 'wraith') {
    const top: Point = [6 + go * 30, -150 + go * 12],
      cloak: Point[] = [
        [top[0] - 20, top[1] + 4],
        [top[0] + 20, top[1] + 6],
        [34, -92],
        [40, -40],
        [48, 0],
        [0, 8],
        [-46, 2],
        [-34, -44],
        [-28, -92],
      ];
    const arm = (s: number) => {
      const h: Point = s > 0 ? [58 + go * 34, -92 - go * 16] : [-50, -64];
      return (
        claw(h, s > 0 ? 0.9 : -0.3, s > 0 ? 0.35 : 0.95) +
        limb([[s * 16 + go * 18, -122], [s * 44, s > 0 ? -118 - go * 16 : -100], h], [17, 12, 10])
      );
    };
    return (
      soft(blob(cloak.map(([x, y]) => [x * 1.25, y] as Point))) +
      drops +
      smoke +
      arm(-1) +
      shape(blob(cloak), dark) +
      Array.from({ length: 6 }, (_, i) =>
        limb(
          [
            [top[0] - 14 + i * 6, top[1]],
            [top[0] - 34 + i * 11 - go * 20, top[1] + 44],
            [top[0] - 44 + i * 13 - go * 34, top[1] + between(r, 70, 104)],
          ],
          [13, 9, 0.4],
        ),
      ).join('') +
      cracks(2 + go * 8, -80, 0.8) +
      arm(1) +
      at(top[0] + 4, top[1], mask(r, true), 0.9, 6 + go * 8)
    );
  }
  const top: Point = [14 + go * 26, -124 + go * 14],
    wide = between(r, 1, 1.2),
    back: Point[] = [
      [0, 6],
      [-34 * wide, -16],
      [-50 * wide, -62],
      [-54 * wide + go * 16, -112],
      [-24 + go * 18, -146],
      [top[0] + 18, top[1] - 20],
      [52 * wide + go * 12, -108],
      [46 * wide, -56],
      [32 * wide, -12],
    ];
  const arm = (s: number) => {
    const a: Point = [s * 40 * wide + go * 12, -112],
      front = s > 0 && go,
      e: Point = front ? [a[0] + 34, a[1] - 24] : [a[0] + s * 28, a[1] + 30],
      h: Point = front ? [a[0] + 70, a[1] + 4] : [a[0] + s * 20, a[1] + 74];
    return claw(h, front ? 0.8 : s * 0.1, front ? 0.6 : 1) + limb([a, e, h], [34, 25, 20]);
  };
  const spikes = Array.from({ length: 5 }, (_, i) => {
    const x = -48 * wide + i * 17 + go * 12,
      y = -112 - i * 9;
    return limb(
      [
        [x, y + 14],
        [x - 12, y - 12],
        [x - 24, y - 24 - between(r, 0, 14)],
      ],
      [20, 11, 0.4],
    );
  }).join('');
  return (
    soft(blob(back.map(([x, y]) => [x * 1.22, y * 1.03] as Point))) +
    drops +
    smoke +
    spikes +
    arm(-1) +
    shape(blob(back), dark) +
    cracks(2, -66, 1) +
    mane(top, -2.9, -0.2, 46) +
    arm(1) +
    at(top[0] + 4, top[1], mask(r, false), 1, go * 10)
  );
}
