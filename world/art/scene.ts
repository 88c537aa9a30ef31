/**
 * Scenes are hanging scrolls: no vanishing point, things higher on the picture stand further away at the same size,
 * and bands of mist part near from far. Every layer is a separate drawing, so it can move at its own speed.
 */
import {
  between,
  circle,
  clipped,
  glow,
  line,
  oval,
  type Point,
  pts,
  type Random,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
  washAcross,
} from './draw';
import { paper } from './tokens';

export interface Mood {
  sky: [string, string];
  hill: string;
  mist: string;
  disc: string;
  ground: string;
  path: string;
  leaf: string;
}
export const moods: Record<'dawn' | 'day' | 'dusk' | 'night', Mood> = {
  dawn: {
    sky: ['#D8DCCF', '#F5EAD2'],
    hill: '#35535C',
    mist: '#F7EEDB',
    disc: '#D2452B',
    ground: '#DDD3B6',
    path: '#F0E6CE',
    leaf: '#3F6255',
  },
  day: {
    sky: ['#B9D0CC', '#EFEBD8'],
    hill: '#2F5E62',
    mist: '#F4F1E2',
    disc: '#FBF6E6',
    ground: '#CFD0AC',
    path: '#EFE4C8',
    leaf: '#3C6B4C',
  },
  dusk: {
    sky: ['#C9876A', '#F2D6AA'],
    hill: '#4B3A49',
    mist: '#F6DFBC',
    disc: '#C5341E',
    ground: '#CDB08A',
    path: '#EAD2AA',
    leaf: '#5A5340',
  },
  night: {
    sky: ['#121927', '#3F5566'],
    hill: '#0E1521',
    mist: '#6C8490',
    disc: '#F6E3AF',
    ground: '#3A4A52',
    path: '#61737A',
    leaf: '#22383A',
  },
};

/** The disc: sun or moon with a brushed halo that never closes. Every picture has exactly one. */
export function disc(x: number, y: number, r: number, mood: Mood, seed: number | string = 1): string {
  const q = random(`disc${seed}`);
  const from = between(q, 2.4, 3.6);
  const ring: Point[] = [];
  const widths: number[] = [];
  for (let i = 0; i <= 26; i++) {
    const a = from + (i / 26) * 5.5;
    const k = r * (1.17 + Math.sin(a * 2 + from) * 0.012);
    ring.push([x + Math.cos(a) * k, y + Math.sin(a) * k]);
    widths.push(r * (0.004 + 0.05 * Math.sin((i / 26) * Math.PI) ** 0.6 * between(q, 0.7, 1.15) * (1 - i / 40)));
  }
  return (
    circle(x, y, r * 1.6, glow([0, mood.disc, 0.3], [0.6, mood.disc, 0.16], [1, mood.disc, 0])) +
    shape(ribbon(ring, widths), mood.disc, 'opacity=".75"') +
    circle(x, y, r, wash([0, mood.disc], [1, mood.disc, 0.78]))
  );
}
export function sky(w: number, h: number, mood: Mood, sun?: { x: number; y: number; r: number }): string {
  return (
    rect(0, 0, w, h, wash([0, mood.sky[0]], [1, mood.sky[1]])) +
    (sun ? disc(sun.x, sun.y, sun.r, mood, w + h + sun.x) : '')
  );
}

/** One row of peaks. The foot dissolves, so that the next row can stand in front of mist. */
export function mountains(
  w: number,
  foot: number,
  height: number,
  color: string,
  seed: number | string,
  o: { alpha?: number; peaks?: number; steep?: number } = {},
): string {
  const r = random(`hill${seed}`);
  const n = o.peaks ?? 5;
  const alpha = o.alpha ?? 0.8;
  const peaks = Array.from({ length: n }, (_, i) => ({
    x: ((i + between(r, 0.15, 0.85)) / n) * w,
    h: between(r, 0.45, 1) * height,
    half: (w / n) * between(r, 0.55, 1.05),
  }));
  const ridge: Point[] = [];
  for (let x = -20; x <= w + 20; x += 9) {
    const top = Math.max(
      ...peaks.map((p) => {
        const t = Math.abs(x - p.x) / p.half;
        return t < 1 ? p.h * (1 - t ** (o.steep ?? 1.25)) : 0;
      }),
    );
    ridge.push([x, foot - Math.max(top, height * 0.16) - between(r, -0.014, 0.03) * height]);
  }
  const d = `${line(ridge)}L${w + 20} ${foot + 10}L-20 ${foot + 10}Z`;
  const cracks = peaks
    .map((p) =>
      Array.from({ length: 9 }, (_, i) => {
        const s = i % 2 ? 1 : -1;
        const t = between(r, 0, 0.6);
        const y = foot - p.h * (1 - t ** (o.steep ?? 1.25)) + 6;
        const x = p.x + s * t * p.half;
        const l = p.h * between(r, 0.16, 0.42);
        return shape(
          ribbon(pts(`${x} ${y}, ${x + s * l * 0.12 + 3} ${y + l * 0.45}, ${x + s * l * 0.34} ${y + l}`), [
            1,
            between(r, 2, 7),
            0.4,
          ]),
          color,
          `opacity="${(s > 0 ? 0.42 : 0.2) * alpha}"`,
        );
      }).join(''),
    )
    .join('');
  return (
    shape(d, wash([0, color, alpha], [0.45, color, alpha * 0.6], [1, color, 0])) +
    stroked(line(ridge), color, 2.2, `opacity="${alpha * 0.55}"`) +
    cracks
  );
}

/** Soft fog across the picture. */
export const fog = (w: number, y: number, h: number, color: string, alpha = 0.9) =>
  rect(0, y, w, h, wash([0, color, 0], [0.5, color, alpha], [1, color, 0]));

/** Level ground at night: at its far edge it has the colour of the air, and around the feet of a figure it is lit. */
export const nightGround = (w: number, top: number, bottom: number, air: string, dark: string, feet: number) =>
  rect(0, top, w, bottom - top, wash([0, air, 0], [0.06, air], [0.5, dark], [1, dark])) +
  oval(w / 2, feet, w * 0.46, 74, glow([0, paper[200], 0.26], [0.5, paper[200], 0.13], [1, paper[200], 0]));

/** The mist mark of this world: flat bars with round ends, stepped like a folded ribbon and thinning to one side. */
export function mistBand(
  x: number,
  y: number,
  w: number,
  color: string,
  seed: number | string = 0,
  alpha = 0.94,
): string {
  const r = random(`mist${seed}`);
  const t = Math.max(16, w * 0.07);
  const left = r() < 0.5;
  const fill = left
    ? washAcross([0, color], [0.6, color, 0.9], [1, color, 0.15])
    : washAcross([0, color, 0.15], [0.4, color, 0.9], [1, color]);
  const d = pts('0.14 0.62, 0 0.86, 0.3 0.7, 0.1 0.42')
    .map(([a, l], i) => {
      const len = w * l * between(r, 0.85, 1.1);
      const x0 = left ? x + w * a : x + w - w * a - len;
      const y0 = y + i * t * 0.98;
      const c = t / 2;
      return `M${x0 + c} ${y0}H${x0 + len - c}A${c} ${c} 0 0 1 ${x0 + len - c} ${y0 + t}H${x0 + c}A${c} ${c} 0 0 1 ${x0 + c} ${y0}Z`;
    })
    .join('');
  return shape(d, fill, `opacity="${alpha}"`);
}

/** Still water with wave marks and a wet edge. */
export function water(shore: Point[], bottom: number, mood: Mood, seed: number | string): string {
  const r = random(`water${seed}`);
  const x0 = shore[0][0];
  const x1 = shore[shore.length - 1][0];
  const top = Math.min(...shore.map((p) => p[1]));
  const d = `${line(shore)}L${x1} ${bottom}L${x0} ${bottom}Z`;
  const waves = Array.from({ length: 34 }, () => {
    const x = between(r, x0, x1 - 60);
    const y = between(r, top + 46, bottom);
    const l = between(r, 18, 46);
    return stroked(
      `M${x} ${y}q${l / 4} -7 ${l / 2} 0t${l / 2} 0`,
      mood.mist,
      2.2,
      `opacity="${between(r, 0.35, 0.8)}"`,
    );
  }).join('');
  return (
    stroked(line(shore), mood.leaf, 16, 'opacity=".25"') +
    shape(d, wash([0, mood.hill, 0.55], [0.5, mood.hill, 0.75], [1, mood.hill, 0.9])) +
    stroked(line(shore), mood.mist, 5, 'opacity=".9"') +
    clipped(d, waves)
  );
}

/** How far across the path runs at a height; it may be given from either end. */
export function pathAt(path: Point[], y: number): number {
  const next = path.findIndex((p, i) => i > 0 && (p[1] - y) * (path[i - 1][1] - y) <= 0);
  if (next < 0) return Number.NEGATIVE_INFINITY;
  const [a, b] = [path[next - 1], path[next]];
  return a[0] + ((b[0] - a[0]) * (a[1] - y)) / (a[1] - b[1] || 1);
}

const tuft = (x: number, y: number, s: number, color: string) =>
  stroked(
    `M${x} ${y}q${-s * 0.3} ${-s * 0.7} ${-s * 0.7} ${-s}M${x} ${y}v${-s * 1.2}M${x} ${y}q${s * 0.3} ${-s * 0.7} ${s * 0.8} ${-s * 0.9}`,
    color,
    1.7,
    'opacity=".5"',
  );
const flowers = (x: number, y: number, r: Random) =>
  [0, 1, 2, 3].map((k) => circle(x + k * 7 - 10, y - between(r, 4, 14), 2.6, k % 2 ? paper[50] : '#E9A08C')).join('');

/** Trodden paths that run into each other. Each grows narrow at its end. */
function trails(paths: Point[][], mood: Mood, seed: number | string): string {
  const r = random(`trail${seed}`);
  const widths = paths.map((path) => path.map((_, i) => (i === path.length - 1 ? 52 : between(r, 92, 118))));
  const bands = (more: number, fill: string, look = '') =>
    paths.map((path, i) => {
      const band = widths[i].map((width) => width + more);
      const [x, y] = path.at(-1)!;
      const half = band.at(-1)! / 2;
      const end = `M${x - half} ${y}A${half} ${half} 0 1 0 ${x + half} ${y}A${half} ${half} 0 1 0 ${x - half} ${y}Z`;
      return shape(ribbon(path, band) + end, fill, look);
    });
  const steps = paths.flatMap((path) =>
    path.slice(1, -1).map(([x, y], i) => {
      const ruts = `M${x - 24} ${y - 6}q18 ${i % 2 ? 6 : -6} 40 2M${x + 2} ${y + 22}q12 -5 26 0`;
      return stroked(ruts, '#8E7B58', 2, 'opacity=".35"');
    }),
  );
  return [
    ...bands(18, mood.leaf, 'opacity=".16"'),
    ...bands(6, '#8E7B58', 'opacity=".25"'),
    ...bands(0, mood.path),
    ...steps,
  ].join('');
}

/** Ground with washes, a trodden path and tufts. The path is a list of points that the walker may follow. */
export function ground(
  w: number,
  top: number,
  bottom: number,
  mood: Mood,
  path: Point[],
  seed: number | string,
): string {
  const r = random(`ground${seed}`);
  /** For a stage of ground, whatever the size of the scene. */
  const many = (count: number) => Math.ceil((count * w * (bottom - top)) / 756_000);
  let out = rect(0, top, w, bottom - top, wash([0, mood.ground, 0], [0.1, mood.ground, 0.95], [1, mood.ground]));
  for (let i = 0; i < many(18); i++) {
    const dark = i % 3 > 0;
    const x = between(r, 0, w);
    const y = between(r, top + 60, bottom);
    const s = between(r, 90, 240);
    const tone = dark ? mood.leaf : mood.mist;
    out += `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${s.toFixed(0)}" ry="${(s * 0.34).toFixed(0)}" fill="${glow([0, tone, dark ? 0.3 : 0.55], [0.7, tone, dark ? 0.12 : 0.2], [1, tone, 0])}"/>`;
  }
  for (let i = 0; i < 5; i++) {
    const y = top + ((i + 0.7) / 5) * (bottom - top);
    const from = r() < 0.5;
    const p: Point[] = [0, 1, 2, 3, 4].map((k) => [
      (from ? 0 : w) + (from ? 1 : -1) * k * w * 0.14,
      y + between(r, -14, 14) - k * 9,
    ]);
    out +=
      shape(ribbon(p, [26, 22, 16, 9, 0.5]), mood.leaf, 'opacity=".16"') +
      stroked(line(p), mood.leaf, 2, 'opacity=".35"');
  }
  if (path.length) out += trails([path], mood, seed);
  for (let i = 0; i < many(70); i++) {
    const [x, y, size] = [between(r, 0, w), between(r, top + 70, bottom), between(r, 5, 12)];
    // Nothing grows where people walk.
    if (Math.abs(x - pathAt(path, y)) < 84) continue;
    out += tuft(x, y, size, mood.leaf) + (i % 7 ? '' : flowers(x, y, r));
  }
  return out + fog(w, top - 60, 150, mood.mist, 1);
}

/** A ready landscape: sky, three rows of peaks, fog between them. */
export function landscape(
  w: number,
  h: number,
  mood: Mood,
  seed: number | string,
  horizon = 0.62,
  disc = { x: w * 0.68, y: h * 0.24, r: w * 0.17 },
): string {
  const y = h * horizon;
  /** On a long scroll there are more of them, not wider ones. */
  const peaks = (count: number) => Math.round(count * Math.max(1, w / h / 1.6));
  return (
    sky(w, h, mood, disc) +
    mountains(w, y, h * 0.36, mood.hill, `${seed}a`, { alpha: 0.3, peaks: peaks(4), steep: 0.9 }) +
    fog(w, y - h * 0.2, h * 0.24, mood.mist) +
    mountains(w, y + h * 0.06, h * 0.27, mood.hill, `${seed}b`, { alpha: 0.55, peaks: peaks(5) }) +
    fog(w, y - h * 0.06, h * 0.18, mood.mist) +
    mountains(w, y + h * 0.16, h * 0.2, mood.hill, `${seed}c`, { alpha: 0.9, peaks: peaks(4), steep: 1.5 }) +
    fog(w, y + h * 0.06, h * 0.2, mood.mist, 0.95)
  );
}
