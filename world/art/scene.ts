/**
 * Scenes are hanging scrolls: no vanishing point, things higher on the picture stand further away at the same size,
 * and bands of mist part near from far. Every layer is a separate drawing, so it can move at its own speed.
 */
import {
  at,
  between,
  blob,
  circle,
  clipped,
  line,
  type Point,
  pick,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  wash,
} from './draw';
import { gold, ink, paper, seal } from './tokens';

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
  const q = random('disc' + seed),
    from = between(q, 2.4, 3.6),
    ring: Point[] = [],
    widths: number[] = [];
  for (let i = 0; i <= 26; i++) {
    const a = from + (i / 26) * 5.5,
      k = r * (1.17 + Math.sin(a * 2 + from) * 0.012);
    ring.push([x + Math.cos(a) * k, y + Math.sin(a) * k]);
    widths.push(r * (0.004 + 0.05 * Math.sin((i / 26) * Math.PI) ** 0.6 * between(q, 0.7, 1.15) * (1 - i / 40)));
  }
  return (
    circle(
      x,
      y,
      r * 1.6,
      wash(
        [
          [0, mood.disc, 0.3],
          [0.6, mood.disc, 0.16],
          [1, mood.disc, 0],
        ],
        'out',
      ),
    ) +
    shape(ribbon(ring, widths), mood.disc, 'opacity=".75"') +
    circle(
      x,
      y,
      r,
      wash([
        [0, mood.disc],
        [1, mood.disc, 0.78],
      ]),
    )
  );
}
export function sky(w: number, h: number, mood: Mood, sun?: { x: number; y: number; r: number }): string {
  return (
    rect(
      0,
      0,
      w,
      h,
      wash([
        [0, mood.sky[0]],
        [1, mood.sky[1]],
      ]),
    ) + (sun ? disc(sun.x, sun.y, sun.r, mood, w + h + sun.x) : '')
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
  const r = random('hill' + seed),
    n = o.peaks ?? 5,
    alpha = o.alpha ?? 0.8;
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
  const d = line(ridge) + `L${w + 20} ${foot + 10}L-20 ${foot + 10}Z`;
  const cracks = peaks
    .map((p) =>
      Array.from({ length: 9 }, (_, i) => {
        const s = i % 2 ? 1 : -1,
          t = between(r, 0, 0.6),
          y = foot - p.h * (1 - t ** (o.steep ?? 1.25)) + 6,
          x = p.x + s * t * p.half,
          l = p.h * between(r, 0.16, 0.42);
        return shape(
          ribbon(
            [
              [x, y],
              [x + s * l * 0.12 + 3, y + l * 0.45],
              [x + s * l * 0.34, y + l],
            ],
            [1, between(r, 2, 7), 0.4],
          ),
          color,
          `opacity="${(s > 0 ? 0.42 : 0.2) * alpha}"`,
        );
      }).join(''),
    )
    .join('');
  return (
    shape(
      d,
      wash([
        [0, color, alpha],
        [0.45, color, alpha * 0.6],
        [1, color, 0],
      ]),
    ) +
    stroked(line(ridge), color, 2.2, `opacity="${alpha * 0.55}"`) +
    cracks
  );
}

/** The wet mark under whatever stands on the ground. */
const rooted = (w: number, body: string) =>
  `<ellipse cx="0" cy="2" rx="${w}" ry="${w * 0.17}" fill="${ink[900]}" opacity=".13"/><ellipse cx="${w * 0.15}" cy="1" rx="${w * 0.62}" ry="${w * 0.1}" fill="${ink[900]}" opacity=".16"/>` +
  body;
/** Soft fog across the picture. */
export const fog = (w: number, y: number, h: number, color: string, alpha = 0.9) =>
  rect(
    0,
    y,
    w,
    h,
    wash([
      [0, color, 0],
      [0.5, color, alpha],
      [1, color, 0],
    ]),
  );

/** The mist mark of this world: flat bars with round ends, stepped like a folded ribbon and thinning to one side. */
export function mistBand(
  x: number,
  y: number,
  w: number,
  color: string,
  seed: number | string = 0,
  alpha = 0.94,
): string {
  const r = random('mist' + seed),
    t = Math.max(16, w * 0.07),
    left = r() < 0.5,
    fill = wash(
      left
        ? [
            [0, color],
            [0.6, color, 0.9],
            [1, color, 0.15],
          ]
        : [
            [0, color, 0.15],
            [0.4, color, 0.9],
            [1, color],
          ],
      'right',
    );
  const d = pts('0.14 0.62, 0 0.86, 0.3 0.7, 0.1 0.42')
    .map(([a, l], i) => {
      const len = w * l * between(r, 0.85, 1.1),
        x0 = left ? x + w * a : x + w - w * a - len,
        y0 = y + i * t * 0.98,
        c = t / 2;
      return `M${x0 + c} ${y0}H${x0 + len - c}A${c} ${c} 0 0 1 ${x0 + len - c} ${y0 + t}H${x0 + c}A${c} ${c} 0 0 1 ${x0 + c} ${y0}Z`;
    })
    .join('');
  return shape(d, fill, `opacity="${alpha}"`);
}

export function pine(x: number, y: number, size: number, mood: Mood, seed: number | string): string {
  const r = random('pine' + seed),
    lean = between(r, -0.25, 0.25),
    p = (t: number): Point => [Math.sin(t * 4 + lean * 9) * 9 + lean * 90 * t, -t * 130];
  const trunk =
    shape(ribbon([p(0), p(0.3), p(0.6), p(1)], [15, 11, 8, 3]), '#3B2E2B') +
    stroked(line([p(0.05), p(0.3), p(0.55)]), '#7A6248', 1.6, 'opacity=".6"');
  const pad = (cx: number, cy: number, w: number) => {
    const h = w * 0.36,
      top: Point[] = [
        [cx - w / 2, cy],
        [cx - w * 0.34, cy - h * 0.8],
        [cx - w * 0.06, cy - h],
        [cx + w * 0.28, cy - h * 0.85],
        [cx + w / 2, cy - h * 0.05],
        [cx, cy + h * 0.16],
      ];
    const needles = Array.from({ length: 9 }, (_, i) => {
      const nx = cx + (i / 8 - 0.5) * w * 0.8;
      return `M${nx} ${cy - 1}l${(i / 8 - 0.5) * 9} ${-h * 0.55}`;
    }).join('');
    return (
      shape(
        blob(top),
        wash([
          [0, mood.leaf],
          [1, '#1D2B2C'],
        ]),
      ) + stroked(needles, mood.mist, 1, 'opacity=".28"')
    );
  };
  const pads = [
    [0.42, -1, 62],
    [0.55, 1, 66],
    [0.72, -1, 58],
    [0.86, 1, 48],
    [1.02, 0, 58],
  ]
    .map(([t, s, w]) => {
      const [px, py] = p(t),
        bx = px + s * between(r, 24, 36);
      return (
        stroked(`M${px} ${py + 8}Q${(px + bx) / 2} ${py} ${bx} ${py - 2}`, '#3B2E2B', 4) +
        pad(bx, py - 2, w * between(r, 0.9, 1.2))
      );
    })
    .join('');
  return at(x, y, rooted(52, trunk + pads), size);
}

export function plum(x: number, y: number, size: number, seed: number | string, bloom: string = seal[500]): string {
  const r = random('plum' + seed);
  let wood = '',
    flowers = '';
  const grow = (a: Point, angle: number, len: number, width: number) => {
    const b: Point = [a[0] + Math.cos(angle) * len, a[1] + Math.sin(angle) * len],
      m: Point = [(a[0] + b[0]) / 2 + between(r, -7, 7), (a[1] + b[1]) / 2 + between(r, -5, 5)];
    wood += shape(ribbon([a, m, b], [width, width * 0.8, width * 0.62]), '#2E2524');
    if (width < 5)
      for (let i = 0; i < 3; i++)
        flowers += circle(
          b[0] + between(r, -9, 9),
          b[1] + between(r, -9, 9),
          between(r, 2.4, 4.6),
          i ? bloom : '#F6D7C8',
        );
    if (width > 2.4) {
      grow(b, angle + between(r, 0.2, 0.75), len * 0.74, width * 0.62);
      grow(b, angle - between(r, 0.2, 0.8), len * 0.8, width * 0.6);
    }
  };
  grow([0, 0], -1.57 + between(r, -0.25, 0.25), 46, 13);
  return at(x, y, rooted(48, wood + flowers), size);
}

export function bamboo(x: number, y: number, size: number, mood: Mood, seed: number | string): string {
  const r = random('bamboo' + seed);
  let out = '';
  for (let i = 0; i < 5; i++) {
    const bx = (i - 2) * 16 + between(r, -5, 5),
      h = between(r, 120, 190),
      lean = between(r, -14, 18);
    for (let s = 0; s < 7; s++) {
      const t = s / 7,
        u = (s + 0.93) / 7;
      out += shape(
        polygon([
          [bx + lean * t * t - 3, -h * t],
          [bx + lean * t * t + 3, -h * t],
          [bx + lean * u * u + 2.6, -h * u],
          [bx + lean * u * u - 2.6, -h * u],
        ]),
        mood.leaf,
      );
    }
    for (let k = 0; k < 9; k++) {
      const t = between(r, 0.4, 1),
        px = bx + lean * t * t,
        py = -h * t,
        a = between(r, 0.1, 1.1),
        s = r() < 0.5 ? -1 : 1,
        l = between(r, 20, 34);
      out += shape(
        ribbon(
          [
            [px, py],
            [px + s * Math.cos(a) * l * 0.5, py + Math.sin(a) * l * 0.4],
            [px + s * Math.cos(a) * l, py + Math.sin(a) * l],
          ],
          [1, 6, 0.4],
        ),
        k % 3 ? mood.leaf : '#1D2B2C',
      );
    }
  }
  return at(x, y, rooted(62, out), size);
}

/** Feet of the house at (x, y). Floors 1 to 3. */
export function house(
  x: number,
  y: number,
  size: number,
  seed: number | string,
  o: { floors?: number; lit?: boolean; sign?: string } = {},
): string {
  const r = random('house' + seed),
    floors = o.floors ?? 1,
    tile = pick(r, ['#39434E', '#3E4A48', '#4A3B3C']),
    wood = pick(r, ['#7A3226', '#6B3A2A', '#80412B']),
    glow = o.lit ? '#FFD98A' : '#F3E6C8';
  const edge = `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`;
  let out = shape('M-86 0H86L80 -10H-80Z', '#A59A84', edge),
    base = -10;
  for (let k = 0; k < floors; k++) {
    const w = 70 - k * 14,
      h = k ? 40 : 54;
    out += rect(-w, base - h, w * 2, h, '#EFE2C4', 0, edge);
    for (let i = 0; i < 5; i++) {
      const wx = -w + (i * 2 * w) / 5;
      out += rect(
        wx + 5,
        base - h + 9,
        (2 * w) / 5 - 10,
        h - (i === 2 && !k ? 9 : 22),
        i === 2 && !k ? '#4B2420' : glow,
        0,
        `stroke="${wood}" stroke-width="2.4"`,
      );
      if (i !== 2 || k)
        out += stroked(
          `M${wx + w / 5} ${base - h + 9}v${h - 22}M${wx + 5} ${base - h / 2 - 4}h${(2 * w) / 5 - 10}`,
          wood,
          1.3,
        );
    }
    for (let i = 0; i < 6; i++) out += rect(-w + (i * 2 * w) / 5 - 2.5, base - h, 5, h, wood);
    const e = w + 26,
      top = base - h,
      rise = k === floors - 1 ? 44 : 24,
      inner = k === floors - 1 ? w * 0.62 : w * 0.82;
    out += shape(
      `M${-e - 8} ${top - 11}Q${-e + 14} ${top + 5} ${-w * 0.5} ${top + 6}H${w * 0.5}Q${e - 14} ${top + 5} ${e + 8} ${top - 11}Q${inner + 14} ${top - rise * 0.42} ${inner} ${top - rise}H${-inner}Q${-inner - 14} ${top - rise * 0.42} ${-e - 8} ${top - 11}Z`,
      wash([
        [0, tile],
        [1, '#20262F'],
      ]),
      edge,
    );
    for (let i = -5; i <= 5; i++)
      out += stroked(
        `M${(i * inner) / 5.5} ${top - rise + 2}Q${(i * inner) / 5.2} ${top - rise / 2} ${(i * w) / 4.9} ${top + 3}`,
        '#9AA6A8',
        1.1,
        'opacity=".45"',
      );
    out +=
      stroked(`M${-inner - 4} ${top - rise}H${inner + 4}`, ink[900], 7) +
      stroked(`M${-inner - 2} ${top - rise}H${inner + 2}`, gold[500], 2.2);
    base = top - rise + 6;
  }
  out += [-1, 1]
    .map(
      (s) =>
        stroked(`M${s * 62} -62V-52`, ink[900], 1.6) +
        shape(
          `M${s * 62 - 7} -50Q${s * 62 - 12} -41 ${s * 62 - 7} -32H${s * 62 + 7}Q${s * 62 + 12} -41 ${s * 62 + 7} -50Z`,
          seal[500],
          edge,
        ) +
        stroked(`M${s * 62} -32V-24`, gold[300], 2),
    )
    .join('');
  if (o.sign)
    out +=
      rect(-30, -79, 60, 20, '#1E1215', 2, `stroke="${gold[300]}" stroke-width="1.6"`) +
      `<text x="0" y="-64" font-family="'Noto Serif CJK TC',serif" font-weight="900" font-size="15" text-anchor="middle" fill="${gold[100]}" letter-spacing="2">${o.sign}</text>`;
  return at(x, y, rooted(122, out), size);
}

/** Still water with wave marks and a wet edge. */
export function water(shore: Point[], bottom: number, mood: Mood, seed: number | string): string {
  const r = random('water' + seed),
    x0 = shore[0][0],
    x1 = shore[shore.length - 1][0],
    top = Math.min(...shore.map((p) => p[1])),
    d = line(shore) + `L${x1} ${bottom}L${x0} ${bottom}Z`;
  const waves = Array.from({ length: 34 }, () => {
    const x = between(r, x0, x1 - 60),
      y = between(r, top + 46, bottom),
      l = between(r, 18, 46);
    return stroked(
      `M${x} ${y}q${l / 4} -7 ${l / 2} 0t${l / 2} 0`,
      mood.mist,
      2.2,
      `opacity="${between(r, 0.35, 0.8)}"`,
    );
  }).join('');
  return (
    stroked(line(shore), mood.leaf, 16, 'opacity=".25"') +
    shape(
      d,
      wash([
        [0, mood.hill, 0.55],
        [0.5, mood.hill, 0.75],
        [1, mood.hill, 0.9],
      ]),
    ) +
    stroked(line(shore), mood.mist, 5, 'opacity=".9"') +
    clipped(d, waves)
  );
}
export const boat = (x: number, y: number, size = 1) =>
  at(
    x,
    y,
    shape(
      'M-84 -18Q0 8 92 -24Q72 16 30 18H-40Q-72 14 -84 -18Z',
      '#6B3A2A',
      `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`,
    ) +
      shape(
        'M-44 -12V-34Q-36 -60 0 -60Q34 -60 42 -36V-14Q0 2 -44 -12Z',
        '#B98F52',
        `stroke="${ink[900]}" stroke-width="2.4" stroke-linejoin="round"`,
      ) +
      stroked('M-22 -9V-54M0 -8V-60M22 -10V-54M-44 -30Q0 -20 42 -32', '#6E4A22', 1.8) +
      stroked('M60 -14L104 -70', '#4B2D25', 4),
    size,
  );

/** Ground with washes, a trodden path and tufts. The path is a list of points that the walker may follow. */
export function ground(
  w: number,
  top: number,
  bottom: number,
  mood: Mood,
  path: Point[],
  seed: number | string,
): string {
  const r = random('ground' + seed);
  let out = rect(
    0,
    top,
    w,
    bottom - top,
    wash([
      [0, mood.ground, 0],
      [0.1, mood.ground, 0.95],
      [1, mood.ground],
    ]),
  );
  for (let i = 0; i < 18; i++) {
    const dark = i % 3 > 0,
      x = between(r, 0, w),
      y = between(r, top + 60, bottom),
      s = between(r, 90, 240),
      tone = dark ? mood.leaf : mood.mist;
    out += `<ellipse cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" rx="${s.toFixed(0)}" ry="${(s * 0.34).toFixed(0)}" fill="${wash(
      [
        [0, tone, dark ? 0.3 : 0.55],
        [0.7, tone, dark ? 0.12 : 0.2],
        [1, tone, 0],
      ],
      'out',
    )}"/>`;
  }
  for (let i = 0; i < 5; i++) {
    const y = top + ((i + 0.7) / 5) * (bottom - top),
      from = r() < 0.5,
      p: Point[] = [0, 1, 2, 3, 4].map((k) => [
        (from ? 0 : w) + (from ? 1 : -1) * k * w * 0.14,
        y + between(r, -14, 14) - k * 9,
      ]);
    out +=
      shape(ribbon(p, [26, 22, 16, 9, 0.5]), mood.leaf, 'opacity=".16"') +
      stroked(line(p), mood.leaf, 2, 'opacity=".35"');
  }
  const width = path.map((_, i) => (i === path.length - 1 ? 52 : between(r, 92, 118)));
  out +=
    shape(
      ribbon(
        path,
        width.map((v) => v + 18),
      ),
      mood.leaf,
      'opacity=".16"',
    ) +
    shape(
      ribbon(
        path,
        width.map((v) => v + 6),
      ),
      '#8E7B58',
      'opacity=".25"',
    ) +
    shape(ribbon(path, width), mood.path) +
    path
      .slice(1, -1)
      .map(([a, b], i) =>
        stroked(
          `M${a - 24} ${b - 6}q18 ${i % 2 ? 6 : -6} 40 2M${a + 2} ${b + 22}q12 -5 26 0`,
          '#8E7B58',
          2,
          'opacity=".35"',
        ),
      )
      .join('');
  for (let i = 0; i < 70; i++) {
    const x = between(r, 0, w),
      y = between(r, top + 70, bottom),
      s = between(r, 5, 12);
    out +=
      stroked(
        `M${x} ${y}q${-s * 0.3} ${-s * 0.7} ${-s * 0.7} ${-s}M${x} ${y}v${-s * 1.2}M${x} ${y}q${s * 0.3} ${-s * 0.7} ${s * 0.8} ${-s * 0.9}`,
        mood.leaf,
        1.7,
        'opacity=".5"',
      ) +
      (i % 7
        ? ''
        : [0, 1, 2, 3]
            .map((k) => circle(x + k * 7 - 10, y - between(r, 4, 14), 2.6, k % 2 ? paper[50] : '#E9A08C'))
            .join(''));
  }
  return out + fog(w, top - 60, 150, mood.mist, 1);
}

/** Lantern on a post, for paths and yards. */
export const lamp = (x: number, y: number, size = 1, lit = false) => {
  const edge = `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`;
  return at(
    x,
    y,
    rooted(
      22,
      (lit
        ? circle(
            16,
            -70,
            44,
            wash(
              [
                [0, '#FFD98A', 0.75],
                [1, '#FFD98A', 0],
              ],
              'out',
            ),
          )
        : '') +
        shape('M-3 0L-2.4 -104H2.4L3 0Z', '#4B2D25', edge) +
        shape('M-8 -100L24 -108L24 -103L-8 -94Z', '#4B2D25', edge) +
        stroked('M16 -104V-92', ink[900], 1.6) +
        shape('M8 -90Q0 -74 8 -58H24Q32 -74 24 -90Z', lit ? '#F6A04A' : seal[500], edge) +
        stroked('M12 -88Q8 -74 12 -60M20 -88Q24 -74 20 -60', '#F8C8A8', 1.3) +
        stroked('M16 -58V-48', gold[300], 2),
    ),
    size,
  );
};
export function fence(x: number, y: number, w: number): string {
  const n = Math.round(w / 34),
    edge = `stroke="${ink[900]}" stroke-width="1.8"`;
  return (
    [26, 14].map((h) => shape(`M${x - 8} ${y - h}H${x + w + 8}V${y - h + 5}H${x - 8}Z`, '#8A5A38', edge)).join('') +
    Array.from({ length: n + 1 }, (_, i) =>
      shape(
        `M${x + (i * w) / n - 3} ${y}V${y - 34}L${x + (i * w) / n} ${y - 38}L${x + (i * w) / n + 3} ${y - 34}V${y}Z`,
        '#6B3A2A',
        edge,
      ),
    ).join('')
  );
}
export function stone(x: number, y: number, size: number, seed: number | string): string {
  const r = random('stone' + seed),
    p: Point[] = [
      [-34, 0],
      [-30, -22],
      [-8, -34 - r() * 14],
      [16, -26],
      [34, -8],
      [30, 2],
    ];
  return at(
    x,
    y,
    shape(
      polygon(p),
      wash([
        [0, '#8C938F'],
        [1, '#4A5357'],
      ]),
      `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`,
    ) + stroked('M-22 -16L-6 -8L-2 -2M6 -24L12 -8', ink[900], 1.4, 'opacity=".5"'),
    size,
  );
}
/** A cliff top to stand on: flat head at (x, y), foot lost in mist. */
export function ledge(x: number, y: number, w: number, mood: Mood, seed: number | string): string {
  const r = random('ledge' + seed),
    h = w * 1.1,
    top: Point[] = [
      [x - w / 2, y + 10],
      [x - w * 0.3, y - 4],
      [x, y + 2],
      [x + w * 0.3, y - 2],
      [x + w / 2, y + 8],
    ];
  const d =
    line(top) +
    `L${x + w * 0.4} ${y + h * 0.2}L${x + w * 0.46} ${y + h * 0.34}L${x + w * 0.3} ${y + h * 0.6}L${x + w * 0.34} ${y + h}L${x - w * 0.7} ${y + h}L${x - w * 0.62} ${y + h * 0.4}Z`;
  const cracks = Array.from({ length: 12 }, () => {
    const a = x + between(r, -0.5, 0.36) * w,
      b = y + between(r, 10, h * 0.3),
      l = between(r, 30, 110);
    return shape(
      ribbon(
        [
          [a, b],
          [a + between(r, -8, 8), b + l * 0.5],
          [a + between(r, -16, 16), b + l],
        ],
        [1, between(r, 2, 6), 0.4],
      ),
      ink[900],
      'opacity=".4"',
    );
  }).join('');
  return (
    shape(
      d,
      wash([
        [0, mood.hill],
        [0.4, mood.hill, 0.9],
        [1, mood.hill, 0],
      ]),
    ) +
    cracks +
    stroked(line(top), mood.leaf, 9) +
    stroked(line(top.map(([a, b]) => [a, b - 3] as Point)), mood.mist, 2, 'opacity=".6"')
  );
}
export const shadow = (x: number, y: number, w: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${w / 2}" ry="${w / 7}" fill="${ink[900]}" opacity=".28"/>`;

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
  return (
    sky(w, h, mood, disc) +
    mountains(w, y, h * 0.36, mood.hill, seed + 'a', { alpha: 0.3, peaks: 4, steep: 0.9 }) +
    fog(w, y - h * 0.2, h * 0.24, mood.mist) +
    mountains(w, y + h * 0.06, h * 0.27, mood.hill, seed + 'b', { alpha: 0.55, peaks: 5 }) +
    fog(w, y - h * 0.06, h * 0.18, mood.mist) +
    mountains(w, y + h * 0.16, h * 0.2, mood.hill, seed + 'c', { alpha: 0.9, peaks: 4, steep: 1.5 }) +
    fog(w, y + h * 0.06, h * 0.2, mood.mist, 0.95)
  );
}
