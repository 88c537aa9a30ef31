/** Outlines and marks that skins and pictures share. x and y are the middle unless a comment says otherwise. */
import { at, between, circle, edge, type Point, polygon, pts, random, shape, stroked, text } from './draw';
import { ink, paper, seal } from './tokens';

/** A rectangle whose corners are bitten inwards: the outline of all panels, rows and cells. x, y is its corner. */
export const bitten = (x: number, y: number, w: number, h: number, c: number) =>
  `M${x + c} ${y}H${x + w - c}A${c} ${c} 0 0 0 ${x + w} ${y + c}V${y + h - c}A${c} ${c} 0 0 0 ${x + w - c} ${y + h}H${x + c}A${c} ${c} 0 0 0 ${x} ${y + h - c}V${y + c}A${c} ${c} 0 0 0 ${x + c} ${y}Z`;

/** A stamped outline around (0, 0): straight, but pressed by hand. */
export function stamp(w: number, h: number, seed: string): string {
  const r = random(seed);
  const corner = 5;
  const points: Point[] = [];
  const side = (x0: number, y0: number, x1: number, y1: number) => {
    const steps = Math.max(2, Math.round(Math.hypot(x1 - x0, y1 - y0) / 26));
    for (let i = 0; i <= steps; i++) {
      const x = x0 + ((x1 - x0) * i) / steps + (x0 === x1 ? between(r, -1, 1) : 0);
      points.push([x, y0 + ((y1 - y0) * i) / steps + (y0 === y1 ? between(r, -1, 1) : 0)]);
    }
  };
  const a = w / 2;
  const b = h / 2;
  side(-a + corner, -b, a - corner, -b);
  side(a, -b + corner, a, b - corner);
  side(a - corner, b, -a + corner, b);
  side(-a, b - corner, -a, -b + corner);
  return polygon(points);
}

/** A square seal; with a character it is the mark of a module. */
export const sealMark = (x: number, y: number, glyph = '', size = 40) =>
  at(
    x,
    y,
    shape(stamp(size, size, 'mark'), seal[500]) +
      stroked(stamp(size - 7, size - 7, 'm'), '#F7D9C6', 1.6) +
      (glyph && text(0, 0.5, glyph, { size: size * 0.56, align: 'middle', color: paper[50] })),
    1,
    -3,
  );

/** Outlined stamp for things that are done. */
export function doneMark(
  x: number,
  y: number,
  label: string,
  o: { color?: string; size?: number; turn?: number } = {},
) {
  const { color = seal[500], size = 25, turn = -7 } = o;
  const w = label.length * size * 1.08 + size;
  const h = size * 1.9;
  return at(
    x,
    y,
    stroked(stamp(w, h, label), color, 4) +
      stroked(stamp(w - 12, h - 12, `${label}1`), color, 1.4) +
      text(0, 0, label, { size, align: 'middle', color, gap: 1 }),
    1,
    turn,
  );
}

export const redDot = (x: number, y: number, spot = true) =>
  circle(x, y + 1.5, 12, ink[900], 'opacity=".4"') +
  circle(x, y, 11, '#F03A22', 'stroke="#FFF6E2" stroke-width="3"') +
  (spot ? circle(x - 3, y - 3.5, 2.6, '#FFC2B2') : '');

export function star(x: number, y: number, r: number, fill = '#FFD65A'): string {
  const points = Array.from({ length: 10 }, (_, i): Point => {
    const reach = i % 2 ? r * 0.48 : r;
    return [x + Math.sin((i * Math.PI) / 5) * reach, y - Math.cos((i * Math.PI) / 5) * reach];
  });
  return shape(polygon(points), fill, edge(r / 5));
}
export const starOff = '#7B7368';

export const diamond = (x: number, y: number, r: number) =>
  polygon(pts(`${x} ${y - r}, ${x + r} ${y}, ${x} ${y + r}, ${x - r} ${y}`));
