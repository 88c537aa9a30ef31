/** Small creatures, about 100 across, around (0, 0). Gu are insects cut from dark paper. Spirits are light: no ink line, a gold one. */
import { at, between, blob, circle, glow, type Point, pick, pts, random, ribbon, shape, stroked, wash } from './draw';
import { type Element, element, gold, ink, paper, seal } from './tokens';

const shells = [
  ['#4F8F7E', '#24504B'],
  ['#A83A2C', '#5A1A16'],
  ['#6F56A0', '#352755'],
  ['#C18A32', '#5E3D12'],
  ['#3E6E96', '#1B3650'],
] as const;
const twice = (markup: string) => markup + at(0, 0, markup, '-1 1');

export function gu(id: string | number): string {
  const r = random(`gu${id}`);
  const [light, deep] = pick(r, shells);
  const kind = pick(r, ['beetle', 'moth', 'crawler'] as const);
  const marks = Math.floor(between(r, 2, 5));
  const edge = `stroke="${ink[900]}" stroke-width="2.6" stroke-linejoin="round"`;
  const P = (d: string, fill: string) => shape(d, fill, edge);
  const leg = (d: string) => stroked(d, ink[900], 4);
  if (kind === 'crawler') {
    const spine: Point[] = Array.from({ length: 9 }, (_, i) => [Math.sin(i * 0.85 + marks) * 20, 40 - i * 10]);
    return (
      spine.map(([x, y], i) => leg(`M${x} ${y}q-14 ${-4 + i} -24 6M${x} ${y}q14 ${-4 + i} 24 6`)).join('') +
      spine
        .map(
          ([x, y], i) =>
            circle(x, y, 8 + Math.sin((i / 8) * 3.1) * 6, i % 2 ? light : deep, edge) + circle(x, y, 2.4, gold[300]),
        )
        .join('') +
      at(
        spine[8][0],
        spine[8][1] - 4,
        leg('M-5 -8q-10 -10 -4 -18M5 -8q10 -10 4 -18') +
          circle(0, 0, 12, deep, edge) +
          circle(-4, -2, 2.6, gold[100]) +
          circle(4, -2, 2.6, gold[100]),
      )
    );
  }
  const head =
    leg('M-5 -28q-4 -12 -15 -14M5 -28q4 -12 15 -14') +
    circle(0, -25, 11, deep, edge) +
    circle(-4, -28, 2.6, gold[100]) +
    circle(4, -28, 2.6, gold[100]);
  if (kind === 'moth') {
    const wing =
      P(blob(pts('-5 -14, -30 -34, -48 -24, -40 2, -8 4')), light) +
      P(blob(pts('-6 2, -32 6, -34 30, -16 34, -4 14')), deep) +
      circle(-31, -15, 8, paper[100], edge) +
      circle(-31, -15, 3.4, seal[500]) +
      circle(-21, 18, 4.4, gold[300]);
    return (
      twice(wing) +
      P(blob(pts('0 -18, 8 -4, 6 22, 0 34, -6 22, -8 -4')), deep) +
      stroked('M-6 2H6M-6 11H6M-5 20H5', gold[300], 2) +
      head
    );
  }
  const spots = Array.from({ length: marks }, (_, i) =>
    circle(-9 - (i % 2) * 5, -2 + i * 10, 3.8 - i * 0.4, gold[300]),
  ).join('');
  return (
    twice(leg('M-16 -6q-14 -12 -24 -6M-18 8H-42M-16 22q-14 4 -20 18')) +
    P('M-23 6C-23 -22 23 -22 23 6C23 30 11 40 0 40C-11 40 -23 30 -23 6Z', wash([0, light], [1, deep])) +
    stroked('M0 -14V39', ink[900], 2.6) +
    twice(spots) +
    P('M-14 -10C-15 -24 15 -24 14 -10Q0 -4 -14 -10Z', deep) +
    head
  );
}

export function spirit(id: string | number, e: Element): string {
  const r = random(`spirit${id}`);
  const { color } = element[e];
  const line1 = `stroke="${gold[100]}" stroke-width="2.4" stroke-linejoin="round"`;
  const ears = pick(r, ['fox', 'antler', 'leaf', 'fin'] as const);
  const s = r() < 0.5 ? 1 : -1;
  const body = blob(pts(`0 -30, 22 -20, 26 4, 12 22, ${s * 4} 34, -16 20, -26 4, -22 -20`));
  const tail = ribbon(pts(`0 14, ${s * 16} 32, ${s * 6} 46, ${s * 26} 56`), [26, 16, 9, 0.5]);
  const ear = {
    fox: shape('M-22 -14L-28 -46L-6 -28Z', color, line1),
    antler: stroked('M-9 -27L-16 -50M-13 -40L-26 -48M-15 -46L-8 -54', gold[100], 3.6),
    leaf: shape(blob(pts('-6 -28, -22 -34, -32 -52, -12 -48')), color, line1),
    fin: shape(ribbon(pts('-22 -8, -38 -18, -50 -14'), [20, 14, 0.5]), color, line1),
  }[ears];
  return (
    circle(0, 0, 52, glow([0, color, 0.7], [1, color, 0])) +
    shape(tail, color, line1) +
    twice(ear) +
    shape(body, wash([0, '#FFFBEA'], [1, color]), line1) +
    twice(
      shape(ribbon(pts('-17 -5, -10 2, -5 3'), [0.6, 4.6, 0.6]), ink[900]) + stroked('M-14 10L-9 13', seal[500], 2.6),
    ) +
    shape('M0 -24Q4 -18 0 -12Q-4 -18 0 -24Z', seal[500]) +
    Array.from({ length: 5 }, () =>
      circle(between(r, -44, 44), between(r, -44, 44), between(r, 1.2, 2.6), gold[100]),
    ).join('')
  );
}
