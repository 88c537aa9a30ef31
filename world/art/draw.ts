/** Drawing base: seeded random numbers, soft curves, tapered ribbons, text. Everything returns SVG markup. */
import { font, ink } from './tokens';

export type Point = [number, number];
export type Random = () => number;

/** A finished picture: its size and what is drawn on it. With x and y it is a part of something larger. */
export interface Drawing {
  x?: number;
  y?: number;
  width: number;
  height: number;
  body: string;
}

/** The same seed gives the same picture on every phone. */
export function random(seed: number | string): Random {
  let state = hash(String(seed));
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}
function hash(text: string): number {
  let h = 2166136261;
  for (let i = 0; i < text.length; i++) h = Math.imul(h ^ text.charCodeAt(i), 16777619);
  return h;
}
export const between = (r: Random, a: number, b: number) => a + (b - a) * r();
export const pick = <T>(r: Random, list: readonly T[]): T => list[Math.floor(r() * list.length)];
/** Points written as pairs: "3 4, 5 6". */
export const pts = (pairs: string): Point[] => pairs.split(',').map((p) => p.trim().split(' ').map(Number) as Point);
const f = (v: number) => String(Math.round(v * 10) / 10);

/** A soft line through the points (Catmull-Rom as Béziers), without the leading M. */
function through(p: Point[]): string {
  let d = '';
  for (let i = 0; i < p.length - 1; i++) {
    const b = p[i];
    const c = p[i + 1];
    const a = p[i - 1] ?? b;
    const e = p[i + 2] ?? c;
    d += `C${f(b[0] + (c[0] - a[0]) / 6)} ${f(b[1] + (c[1] - a[1]) / 6)} ${f(c[0] - (e[0] - b[0]) / 6)} ${f(c[1] - (e[1] - b[1]) / 6)} ${f(c[0])} ${f(c[1])}`;
  }
  return d;
}
export const line = (p: Point[]) => `M${f(p[0][0])} ${f(p[0][1])}${through(p)}`;
export function blob(p: Point[]): string {
  const n = p.length;
  const ring = through([p[n - 1], ...p, p[0], p[1]]);
  const curves = ring.split('C').slice(2, n + 2);
  return `M${f(p[0][0])} ${f(p[0][1])}C${curves.join('C')}Z`;
}
export const polygon = (p: Point[]) => `M${p.map((q) => `${f(q[0])} ${f(q[1])}`).join('L')}Z`;

/** A band along a spine with a width at each point: sleeves, hair, sashes, branches, brush strokes. */
export function ribbon(spine: Point[], widths: number[]): string {
  const left: Point[] = [];
  const right: Point[] = [];
  spine.forEach((p, i) => {
    const a = spine[i - 1] ?? p;
    const b = spine[i + 1] ?? p;
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const half = widths[i] / 2;
    const nx = (-(b[1] - a[1]) / length) * half;
    const ny = ((b[0] - a[0]) / length) * half;
    left.push([p[0] + nx, p[1] + ny]);
    right.unshift([p[0] - nx, p[1] - ny]);
  });
  return `${line(left)}L${f(right[0][0])} ${f(right[0][1])}${through(right)}Z`;
}

type Stop = [at: number, color: string, alpha?: number];
const gradients = new Map<string, string>();
/** Gradients are shared: the same stops give the same id. */
function gradient(stops: Stop[], open: (id: string) => string, close: string): string {
  const id = `w${(hash(close + open('') + stops.join(';')) >>> 0).toString(36)}`;
  if (!gradients.has(id)) {
    const body = stops.map(
      ([at, color, alpha = 1]) => `<stop offset="${at}" stop-color="${color}" stop-opacity="${alpha}"/>`,
    );
    gradients.set(id, open(id) + body.join('') + close);
  }
  return `url(#${id})`;
}
/** A colour that runs through the stops from top to bottom. */
export const wash = (...stops: Stop[]) =>
  gradient(stops, (id) => `<linearGradient id="${id}" x2="0" y2="1">`, '</linearGradient>');
/** From left to right. */
export const washAcross = (...stops: Stop[]) =>
  gradient(stops, (id) => `<linearGradient id="${id}">`, '</linearGradient>');
/** From the middle outwards. */
export const glow = (...stops: Stop[]) => gradient(stops, (id) => `<radialGradient id="${id}">`, '</radialGradient>');

/** The whole picture as a file, with the gradients that it uses. */
export function svg({ x = 0, y = 0, width, height, body }: Drawing, scale = 1): string {
  const used = new Set(body.match(/url\(#w[a-z0-9]+/g)?.map((u) => u.slice(5)));
  const defs = [...used].map((id) => gradients.get(id)).join('');
  const size = `width="${Math.ceil(width * scale)}" height="${Math.ceil(height * scale)}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="${x} ${y} ${width} ${height}"><defs>${defs}</defs>${body}</svg>`;
}

/** Shapes carry their alpha in their colours: as a whole, each would be drawn on a layer of its own. */
const see = (more: string) => more.replace(/(?<![-\w])opacity="([^"]*)"/, 'fill-opacity="$1" stroke-opacity="$1"');
export const shape = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${see(more)}/>`;
export const stroked = (d: string, color: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${see(more)}/>`;
/** The line around what is cut from paper. */
export const edge = (width = 2.2, color: string = ink[900]) =>
  `stroke="${color}" stroke-width="${width}" stroke-linejoin="round"`;
export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${f(x)}" cy="${f(y)}" r="${f(r)}" fill="${fill}" ${see(more)}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${f(x)}" cy="${f(y)}" rx="${f(rx)}" ry="${f(ry)}" fill="${fill}" ${see(more)}/>`;
export const rect = (x: number, y: number, w: number, h: number, fill: string, r = 0, more = '') =>
  `<rect x="${f(x)}" y="${f(y)}" width="${f(w)}" height="${f(h)}" rx="${r}" fill="${fill}" ${see(more)}/>`;
export const at = (x: number, y: number, body: string, scale: number | string = 1, turn = 0) => {
  const turned = turn ? ` rotate(${f(turn)})` : '';
  const scaled = scale === 1 ? '' : ` scale(${scale})`;
  return `<g transform="translate(${f(x)} ${f(y)})${turned}${scaled}">${body}</g>`;
};
/** Shows the body only inside the outline. */
export function clipped(d: string, body: string): string {
  const id = `c${(hash(d) >>> 0).toString(36)}`;
  return `<clipPath id="${id}"><path d="${d}"/></clipPath><g clip-path="url(#${id})">${body}</g>`;
}
export const faded = (alpha: number, body: string) => `<g opacity="${alpha}">${body}</g>`;

export interface TextStyle {
  size?: number;
  color?: string;
  align?: 'start' | 'middle' | 'end';
  rim?: string;
  rimWidth?: number;
  gap?: number;
}
/** One line of title text; y is its middle. A rim keeps it legible on pictures. */
export function text(x: number, y: number, value: string | number, style: TextStyle = {}): string {
  const { size = 22, color = '#33241C', align = 'start', rim, gap = 0 } = style;
  const safe = String(value).replace(/&/g, '&amp;').replace(/</g, '&lt;');
  const face = `font-family="${font}" font-weight="900" font-size="${size}" text-anchor="${align}" letter-spacing="${gap}"`;
  const place = `x="${f(x)}" y="${f(y + size * 0.36)}"`;
  // The rim is a text of its own underneath: not every renderer paints strokes first.
  const under = rim
    ? `<text ${place} ${face} fill="${rim}" stroke="${rim}" stroke-width="${style.rimWidth ?? Math.max(3, size / 7)}" stroke-linejoin="round">${safe}</text>`
    : '';
  return `${under}<text ${place} ${face} fill="${color}">${safe}</text>`;
}
/** Title set top to bottom, as on a hanging scroll. */
export const column = (x: number, y: number, value: string, style: TextStyle & { lead?: number } = {}) =>
  [...value]
    .map((c, i) => text(x, y + i * (style.size ?? 40) * (style.lead ?? 1.12), c, { align: 'middle', ...style }))
    .join('');
