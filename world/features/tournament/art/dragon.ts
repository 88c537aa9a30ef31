/** The pool from which the dragon rises, and what the tournament's partners are shown with. */
import {
  at,
  blob,
  circle,
  clipped,
  type Drawing,
  edge,
  glow,
  oval,
  type Point,
  polygon,
  pts,
  rect,
  shape,
  stroked,
  wash,
} from '../../../art/draw';
import { type ObjectName, object } from '../../../art/object';
import { times } from '../../../art/places/land';
import { disc, fog, mistBand, moods, mountains } from '../../../art/scene';
import { lamp, pine, stone } from '../../../art/scenery';
import { gold, ink, jade, lacquer, paper, quality, seal } from '../../../art/tokens';

const [WIDTH, HEIGHT] = [720, 1580];
const MIDDLE = WIDTH / 2;
const SCALES = { light: '#8FC7A8', plain: '#3F8A72', dark: '#1E4A46', belly: '#F0DFAE' };

interface Section {
  x: number;
  y: number;
  /** Across the body, to its back. */
  nx: number;
  ny: number;
  half: number;
}

/** A smooth line through the points, in sections across it. */
function sections(points: Point[], widths: number[], steps = 14): Section[] {
  const at = (i: number) => points[Math.max(0, Math.min(points.length - 1, i))];
  const list: Section[] = [];
  for (let i = 0; i < points.length - 1; i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    for (let s = 0; s < steps; s++) {
      const t = s / steps;
      const on = (k: 0 | 1) =>
        0.5 *
        (2 * b[k] +
          (c[k] - a[k]) * t +
          (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k]) * t * t +
          (3 * b[k] - a[k] - 3 * c[k] + d[k]) * t * t * t);
      list.push({ x: on(0), y: on(1), nx: 0, ny: 0, half: (widths[i] + (widths[i + 1] - widths[i]) * t) / 2 });
    }
  }
  for (const [i, one] of list.entries()) {
    const [before, after] = [list[Math.max(0, i - 1)], list[Math.min(list.length - 1, i + 1)]];
    const [dx, dy] = [after.x - before.x, after.y - before.y];
    const length = Math.hypot(dx, dy) || 1;
    Object.assign(one, { nx: dy / length, ny: -dx / length });
  }
  return list;
}

const off = ({ x, y, nx, ny, half }: Section, share: number): Point => [x + nx * half * share, y + ny * half * share];

/** A piece of the dragon's body with its fins, scales and belly. */
export function coil(points: Point[], widths: number[]): string {
  const all = sections(points, widths);
  const band = (from: number, to: number) =>
    polygon([...all.map((one) => off(one, from)), ...all.toReversed().map((one) => off(one, to))]);
  const fins = all
    .flatMap((one, i) => {
      const next = all[i + 3];
      if (i % 4 || !next) return [];
      const tip = off({ ...next, half: next.half + 16 + next.half * 0.35 }, 1);
      return shape(polygon([off(one, 0.9), tip, off(next, 0.9)]), seal[500], edge(2));
    })
    .join('');
  const scales = all
    .flatMap((one, i) => {
      if (i % 2) return [];
      return [-0.1, 0.3, 0.7].map((share, k) => {
        const [x, y] = off(one, share + (i % 4 ? 0.14 : 0));
        return circle(x, y, one.half * 0.17, k === 2 ? SCALES.plain : SCALES.light, 'opacity=".5"');
      });
    })
    .join('');
  const rings = all
    .map((one, i) => {
      const [a, b] = [off(one, -0.42), off(one, -0.98)];
      return i % 3 ? '' : stroked(`M${a[0]} ${a[1]}L${b[0]} ${b[1]}`, '#B58B47', 2);
    })
    .join('');
  return (
    fins +
    shape(band(1, -1), wash([0, SCALES.plain], [1, SCALES.dark]), edge(3.4)) +
    scales +
    shape(band(-0.42, -0.96), SCALES.belly) +
    rings +
    stroked(band(1, -1), ink[900], 3)
  );
}

/** Looks to the right; its neck ends at (-60, 10). */
const head =
  shape(
    'M-40 -30Q-104 -84 -166 -60Q-120 -44 -112 -22Q-170 -24 -194 20Q-140 4 -116 22Q-156 44 -150 92Q-112 58 -80 62Q-88 92 -66 116Q-48 76 -18 58Z',
    wash([0, seal[300]], [1, seal[700]]),
    edge(2.6),
  ) +
  shape('M-36 -40Q-52 -92 -112 -128Q-96 -104 -98 -92L-138 -100Q-86 -70 -62 -30Z', gold[300], edge(2.4)) +
  shape('M-4 -46Q-6 -98 -48 -142Q-40 -116 -44 -104L-76 -124Q-48 -80 -34 -40Z', gold[100], edge(2.4)) +
  shape(
    'M-76 -26Q-46 -62 8 -54Q34 -48 48 -34Q92 -38 120 -14Q130 2 112 12Q74 18 38 12Q62 30 104 30Q88 54 40 54Q-24 60 -70 38Q-90 6 -76 -26Z',
    wash([0, SCALES.light], [1, SCALES.plain]),
    edge(3),
  ) +
  shape('M28 12Q72 20 112 12L104 30Q60 30 28 12Z', seal[700], edge(1.8)) +
  [52, 70, 88, 102].map((x) => shape(`M${x} 15l5 11l5 -12Z`, paper[50], edge(1.2))).join('') +
  shape('M-70 38Q-24 60 40 54Q60 54 76 50Q30 42 -20 40Z', SCALES.belly, edge(1.6)) +
  circle(108, -10, 6, SCALES.dark) +
  oval(22, -24, 15, 10, '#FFD65A', edge(2)) +
  oval(26, -24, 4, 9, ink[900]) +
  stroked('M-4 -42Q22 -54 48 -34', ink[900], 6) +
  stroked('M4 -10Q14 -2 24 0', seal[500], 4) +
  stroked('M112 2Q168 6 166 62Q164 108 196 130', gold[300], 5) +
  stroked('M96 8Q136 34 126 84Q118 116 138 140', gold[100], 4) +
  times(4, (i) => stroked(`M${8 + i * 14} 54q-4 20 ${-10 + i * 3} ${30 - i * 3}`, seal[500], 4)).join('');

export function dragonPool(): Drawing {
  const mood = moods.night;
  const water = 1010;
  const bank = 1086;
  const stars = times(40, (i) =>
    circle((i * 173) % WIDTH, 330 + ((i * 67) % 330), i % 5 ? 1.3 : 2.4, gold[100], `opacity="${i % 3 ? 0.45 : 0.85}"`),
  ).join('');
  const ring = (x: number, w: number) =>
    oval(x, water + 6, w, w / 6, 'none', 'stroke="#CDE9E0" stroke-width="3" opacity=".7"') +
    oval(x, water + 6, w * 1.4, w / 4.4, 'none', 'stroke="#CDE9E0" stroke-width="2" opacity=".35"');
  const body =
    rect(0, 0, WIDTH, HEIGHT, wash([0, '#0D1A24'], [0.42, '#1F4A52'], [0.66, '#6FA39A'], [1, '#14262C'])) +
    stars +
    disc(MIDDLE + 30, 700, 186, mood, 'dragon') +
    mountains(WIDTH, 900, 420, '#0C1B22', 'dragon1', { alpha: 0.42, peaks: 5, steep: 1.1 }) +
    fog(WIDTH, 760, 230, '#8FBFB4', 0.5) +
    mountains(WIDTH, 1020, 250, '#0C1B22', 'dragon2', { alpha: 0.7, peaks: 4, steep: 1.2 }) +
    fog(WIDTH, 900, 140, '#8FBFB4', 0.5) +
    rect(0, water - 6, WIDTH, HEIGHT - water, wash([0, '#4F8C86'], [0.3, '#1E4A50'], [1, '#0F2228'])) +
    clipped(
      `M0 0H${WIDTH}V${water + 8}H0Z`,
      coil(pts('690 1060, 676 962, 610 940, 574 1060'), [26, 40, 52, 56]) +
        coil(pts('300 1080, 214 970, 132 870, 142 756, 250 696, 366 724, 452 688'), [104, 100, 92, 84, 76, 68, 60]) +
        at(500, 696, head, 1.12, 4),
    ) +
    ring(250, 76) +
    ring(632, 74) +
    times(26, (i) =>
      stroked(`M${(i * 137) % 690} ${water + 12 + ((i * 31) % 70)}q12 -5 24 0t24 0`, '#BFE0D6', 2, 'opacity=".4"'),
    ).join('') +
    mistBand(-60, 960, 300, '#CBE6DC', 'dragon1', 0.5) +
    mistBand(500, 980, 300, '#CBE6DC', 'dragon2', 0.5) +
    shape(
      `M-4 ${bank + 26}Q120 ${bank - 16} 250 ${bank + 6}T520 ${bank}T724 ${bank + 22}V${HEIGHT}H-4Z`,
      wash([0, '#7C8F80'], [0.25, '#4E6259'], [1, '#1C2A29']),
      edge(2.6),
    ) +
    shape(
      blob(pts('40 1190, 170 1130, 360 1120, 560 1130, 690 1186, 560 1236, 360 1246, 150 1238')),
      '#95A68F',
      'opacity=".45"',
    ) +
    stone(52, 1128, 0.62, 'dragon') +
    stone(676, 1122, 0.56, 'dragon2') +
    pine(30, 1110, 1.3, mood, 'dragon') +
    lamp(96, 1136, 0.9, true) +
    lamp(640, 1132, 0.9, true);
  return { width: WIDTH, height: HEIGHT, body };
}

/** A seal on which the way to grow stands, for the button that sums up its activations. */
const CHAINS: Record<string, [thing: ObjectName, tint: number]> = {
  level: ['book', 1],
  star: ['star', 4],
  talent: ['orb', 3],
  equip: ['helm', 2],
  weapon: ['sword', 5],
  skill: ['fire', 4],
};

export const chainNames = Object.keys(CHAINS).map((kind) => `chain_${kind}`);

export function chainButton(kind: string): Drawing | null {
  const [thing, tint] = CHAINS[kind] ?? [];
  if (!thing || tint === undefined) return null;
  const [width, height] = [80, 88];
  const petals = times(6, (i) =>
    at(0, 0, oval(0, -29, 9, 9, gold[300], `stroke="${ink[900]}" stroke-width="1.6"`), 1, i * 60),
  ).join('');
  const body =
    petals +
    circle(
      0,
      0,
      30,
      wash([0, quality[tint].line], [1, quality[tint].deep]),
      `stroke="${ink[900]}" stroke-width="2.4"`,
    ) +
    circle(0, 0, 25.5, 'none', `stroke="${gold[100]}" stroke-width="1.6"`) +
    object(thing, 0, 0, 0.66);
  return { width, height, body: at(width / 2, 33, body, 0.82) };
}

/** Unrolled, with a dragon's coil above what was activated. */
export function activationScroll(): Drawing {
  const [width, height] = [510, 640];
  const sheet = `M44 40H${width - 44}V${height - 40}H44Z`;
  const rod = (y: number) =>
    rect(14, y - 20, width - 28, 40, wash([0, lacquer[500]], [1, lacquer[900]]), 16, edge(3)) +
    [8, width - 30].map((x) => rect(x, y - 25, 22, 50, wash([0, gold[100]], [1, gold[500]]), 8, edge(2.4))).join('');
  const view =
    rect(0, 0, width, height, wash([0, '#DDEBDD'], [0.34, paper[100]], [1, paper[200]])) +
    circle(width / 2, 150, 220, glow([0, seal[300], 0.5], [1, seal[300], 0])) +
    mountains(width, 300, 130, jade[500], 'scroll', { alpha: 0.28, peaks: 5, steep: 1.1 }) +
    fog(width, 226, 110, paper[50], 0.9) +
    at(150, 566, coil(pts('-60 40, 10 -34, 90 -26, 150 26, 230 -20, 300 30'), [30, 40, 44, 40, 30, 14]), 0.8);
  const body =
    shape(sheet, ink[900], 'opacity=".3" transform="translate(0 8)"') +
    clipped(sheet, view) +
    stroked(sheet, ink[900], 3) +
    stroked(`M58 66H${width - 58}V${height - 66}H58Z`, gold[500], 2) +
    rod(34) +
    rod(height - 34);
  return { width, height, body };
}

export const clockPicture = (): Drawing => ({
  width: 40,
  height: 40,
  body: at(
    20,
    20,
    circle(0, 0, 16, paper[50], `stroke="${gold[500]}" stroke-width="3"`) + stroked('M0 -10V0L7 5', lacquer[700], 3),
  ),
});
