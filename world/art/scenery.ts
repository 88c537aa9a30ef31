/** What stands in a scene. x, y is the foot; size 1 suits figures at 0.86. */
import {
  at,
  between,
  blob,
  circle,
  glow,
  line,
  oval,
  type Point,
  pick,
  polygon,
  pts,
  random,
  rect,
  ribbon,
  shape,
  stroked,
  text,
  wash,
} from './draw';
import type { Mood } from './scene';
import { gold, ink, seal } from './tokens';

/** The wet mark under whatever stands on the ground. */
const rooted = (w: number, body: string) =>
  oval(0, 2, w, w * 0.17, ink[900], 'opacity=".13"') +
  oval(w * 0.15, 1, w * 0.62, w * 0.1, ink[900], 'opacity=".16"') +
  body;

export function pine(x: number, y: number, size: number, mood: Mood, seed: number | string): string {
  const r = random(`pine${seed}`);
  const lean = between(r, -0.25, 0.25);
  const p = (t: number): Point => [Math.sin(t * 4 + lean * 9) * 9 + lean * 90 * t, -t * 130];
  const trunk =
    shape(ribbon([p(0), p(0.3), p(0.6), p(1)], [15, 11, 8, 3]), '#3B2E2B') +
    stroked(line([p(0.05), p(0.3), p(0.55)]), '#7A6248', 1.6, 'opacity=".6"');
  const pad = (cx: number, cy: number, w: number) => {
    const h = w * 0.36;
    const top: Point[] = pts(
      `${cx - w / 2} ${cy}, ${cx - w * 0.34} ${cy - h * 0.8}, ${cx - w * 0.06} ${cy - h}, ${cx + w * 0.28} ${cy - h * 0.85}, ${cx + w / 2} ${cy - h * 0.05}, ${cx} ${cy + h * 0.16}`,
    );
    const needles = Array.from({ length: 9 }, (_, i) => {
      const nx = cx + (i / 8 - 0.5) * w * 0.8;
      return `M${nx} ${cy - 1}l${(i / 8 - 0.5) * 9} ${-h * 0.55}`;
    }).join('');
    return shape(blob(top), wash([0, mood.leaf], [1, '#1D2B2C'])) + stroked(needles, mood.mist, 1, 'opacity=".28"');
  };
  const pads = [
    [0.42, -1, 62],
    [0.55, 1, 66],
    [0.72, -1, 58],
    [0.86, 1, 48],
    [1.02, 0, 58],
  ]
    .map(([t, s, w]) => {
      const [px, py] = p(t);
      const bx = px + s * between(r, 24, 36);
      return (
        stroked(`M${px} ${py + 8}Q${(px + bx) / 2} ${py} ${bx} ${py - 2}`, '#3B2E2B', 4) +
        pad(bx, py - 2, w * between(r, 0.9, 1.2))
      );
    })
    .join('');
  return at(x, y, rooted(52, trunk + pads), size);
}

export function plum(x: number, y: number, size: number, seed: number | string, bloom: string = seal[500]): string {
  const r = random(`plum${seed}`);
  let wood = '';
  let flowers = '';
  const grow = (a: Point, angle: number, len: number, width: number) => {
    const b: Point = [a[0] + Math.cos(angle) * len, a[1] + Math.sin(angle) * len];
    const m: Point = [(a[0] + b[0]) / 2 + between(r, -7, 7), (a[1] + b[1]) / 2 + between(r, -5, 5)];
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
  const r = random(`bamboo${seed}`);
  let out = '';
  for (let i = 0; i < 5; i++) {
    const bx = (i - 2) * 16 + between(r, -5, 5);
    const h = between(r, 120, 190);
    const lean = between(r, -14, 18);
    for (let s = 0; s < 7; s++) {
      const t = s / 7;
      const u = (s + 0.93) / 7;
      out += shape(
        polygon(
          pts(
            `${bx + lean * t * t - 3} ${-h * t}, ${bx + lean * t * t + 3} ${-h * t}, ${bx + lean * u * u + 2.6} ${-h * u}, ${bx + lean * u * u - 2.6} ${-h * u}`,
          ),
        ),
        mood.leaf,
      );
    }
    for (let k = 0; k < 9; k++) {
      const t = between(r, 0.4, 1);
      const px = bx + lean * t * t;
      const py = -h * t;
      const a = between(r, 0.1, 1.1);
      const s = r() < 0.5 ? -1 : 1;
      const l = between(r, 20, 34);
      out += shape(
        ribbon(
          pts(
            `${px} ${py}, ${px + s * Math.cos(a) * l * 0.5} ${py + Math.sin(a) * l * 0.4}, ${px + s * Math.cos(a) * l} ${py + Math.sin(a) * l}`,
          ),
          [1, 6, 0.4],
        ),
        k % 3 ? mood.leaf : '#1D2B2C',
      );
    }
  }
  return at(x, y, rooted(62, out), size);
}

/** A clump of reeds with their plumes, as they grow by the water. */
export function reeds(x: number, y: number, size: number, mood: Mood, seed: number | string): string {
  const r = random(`reeds${seed}`);
  const stalks = Array.from({ length: 13 }, (_, i) => {
    const foot = (i - 6) * 5 + between(r, -3, 3);
    const [tall, lean] = [between(r, 70, 132), between(r, 4, 30)];
    const [tipX, tipY] = [foot + lean, -tall];
    const leaf = i % 2 ? `M${foot + lean * 0.2} ${-tall * 0.35}q${14 + lean * 0.4} -26 ${30 + lean * 0.4} -20` : '';
    const plume = ribbon(
      pts(`${tipX} ${tipY + 6}, ${tipX + 7} ${tipY - 14}, ${tipX + 19} ${tipY - 27}, ${tipX + 32} ${tipY - 30}`),
      [2, 10, 9, 0.6],
    );
    return (
      stroked(`M${foot} 0Q${foot + 2} ${-tall * 0.6} ${tipX} ${tipY}${leaf}`, mood.leaf, 2.6) +
      shape(plume, i % 3 ? '#F4E7CB' : '#DCC394', `stroke="#A98C5C" stroke-width=".8"`)
    );
  });
  return at(x, y, rooted(40, stalks.join('')), size);
}

/** Feet of the house at (x, y). Floors 1 to 3. */
export function house(
  x: number,
  y: number,
  size: number,
  seed: number | string,
  o: { floors?: number; lit?: boolean; sign?: string } = {},
): string {
  const r = random(`house${seed}`);
  const floors = o.floors ?? 1;
  const tile = pick(r, ['#39434E', '#3E4A48', '#4A3B3C']);
  const wood = pick(r, ['#7A3226', '#6B3A2A', '#80412B']);
  const window = o.lit ? '#FFD98A' : '#F3E6C8';
  const edge = `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`;
  let out = shape('M-86 0H86L80 -10H-80Z', '#A59A84', edge);
  let base = -10;
  for (let k = 0; k < floors; k++) {
    const w = 70 - k * 14;
    const h = k ? 40 : 54;
    out += rect(-w, base - h, w * 2, h, '#EFE2C4', 0, edge);
    for (let i = 0; i < 5; i++) {
      const wx = -w + (i * 2 * w) / 5;
      out += rect(
        wx + 5,
        base - h + 9,
        (2 * w) / 5 - 10,
        h - (i === 2 && !k ? 9 : 22),
        i === 2 && !k ? '#4B2420' : window,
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
    const e = w + 26;
    const top = base - h;
    const rise = k === floors - 1 ? 44 : 24;
    const inner = k === floors - 1 ? w * 0.62 : w * 0.82;
    out += shape(
      `M${-e - 8} ${top - 11}Q${-e + 14} ${top + 5} ${-w * 0.5} ${top + 6}H${w * 0.5}Q${e - 14} ${top + 5} ${e + 8} ${top - 11}Q${inner + 14} ${top - rise * 0.42} ${inner} ${top - rise}H${-inner}Q${-inner - 14} ${top - rise * 0.42} ${-e - 8} ${top - 11}Z`,
      wash([0, tile], [1, '#20262F']),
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
      text(0, -69, o.sign, { size: 15, align: 'middle', color: gold[100], gap: 2 });
  return at(x, y, rooted(122, out), size);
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

/** Lantern on a post, for paths and yards. */
export const lamp = (x: number, y: number, size = 1, lit = false) => {
  const edge = `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`;
  return at(
    x,
    y,
    rooted(
      22,
      (lit ? circle(16, -70, 44, glow([0, '#FFD98A', 0.75], [1, '#FFD98A', 0])) : '') +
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
  const n = Math.round(w / 34);
  const edge = `stroke="${ink[900]}" stroke-width="1.8"`;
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
  const r = random(`stone${seed}`);
  const p: Point[] = pts(`-34 0, -30 -22, -8 ${-34 - r() * 14}, 16 -26, 34 -8, 30 2`);
  return at(
    x,
    y,
    shape(
      polygon(p),
      wash([0, '#8C938F'], [1, '#4A5357']),
      `stroke="${ink[900]}" stroke-width="2" stroke-linejoin="round"`,
    ) + stroked('M-22 -16L-6 -8L-2 -2M6 -24L12 -8', ink[900], 1.4, 'opacity=".5"'),
    size,
  );
}
/** A cliff top to stand on: flat head at (x, y), foot lost in mist. */
export function ledge(x: number, y: number, w: number, mood: Mood, seed: number | string): string {
  const r = random(`ledge${seed}`);
  const h = w * 1.1;
  const top: Point[] = pts(
    `${x - w / 2} ${y + 10}, ${x - w * 0.3} ${y - 4}, ${x} ${y + 2}, ${x + w * 0.3} ${y - 2}, ${x + w / 2} ${y + 8}`,
  );
  const d =
    line(top) +
    `L${x + w * 0.4} ${y + h * 0.2}L${x + w * 0.46} ${y + h * 0.34}L${x + w * 0.3} ${y + h * 0.6}L${x + w * 0.34} ${y + h}L${x - w * 0.7} ${y + h}L${x - w * 0.62} ${y + h * 0.4}Z`;
  const cracks = Array.from({ length: 12 }, () => {
    const a = x + between(r, -0.5, 0.36) * w;
    const b = y + between(r, 10, h * 0.3);
    const l = between(r, 30, 110);
    return shape(
      ribbon(pts(`${a} ${b}, ${a + between(r, -8, 8)} ${b + l * 0.5}, ${a + between(r, -16, 16)} ${b + l}`), [
        1,
        between(r, 2, 6),
        0.4,
      ]),
      ink[900],
      'opacity=".4"',
    );
  }).join('');
  return (
    shape(d, wash([0, mood.hill], [0.4, mood.hill, 0.9], [1, mood.hill, 0])) +
    cracks +
    stroked(line(top), mood.leaf, 9) +
    stroked(line(top.map(([a, b]) => [a, b - 3] as Point)), mood.mist, 2, 'opacity=".6"')
  );
}
export const shadow = (x: number, y: number, w: number) => oval(x, y, w / 2, w / 7, ink[900], 'opacity=".28"');

/** Lights scattered over a night, between two heights. */
export function fireflies(
  width: number,
  top: number,
  bottom: number,
  number: number,
  color: string = gold[100],
): string {
  const r = random(`fireflies${top}`);
  return Array.from({ length: number }, () => {
    const [x, y, size] = [r() * width, between(r, top, bottom), between(r, 1, 2.4)];
    return circle(x, y, size * 4, glow([0, color, 0.5], [1, color, 0])) + circle(x, y, size, color);
  }).join('');
}
