import type { QuadList } from './QuadList';

/** Shapes get a soft edge as wide as this, half of it inside, since phones draw without smoothing. */
const EDGE = 1;

const TRANSPARENT_OUTER = 0b1100;
const TRANSPARENT_INNER = 0b0011;

/** Corners of a circle: enough that no straight side is seen. */
export function circlePoints(cx: number, cy: number, r: number, start = 0, end = 360): number[] {
  const points: number[] = [];
  const span = end - start;
  const steps = Math.max(2, Math.ceil((Math.min(64, 12 + r / 2) * Math.abs(span)) / 360));
  const whole = Math.abs(span) >= 360;
  for (let i = 0; i <= steps - (whole ? 1 : 0); i++) {
    const angle = ((start + (span * i) / steps) * Math.PI) / 180;
    points.push(cx + r * Math.cos(angle), cy + r * Math.sin(angle));
  }
  return points;
}

/** Fills a shape. `fan`: every corner is seen from the first one, as in circles and pies. */
export function fillShape(out: QuadList, points: number[], tint: number, alpha: number, fan: boolean): void {
  const sides = normals(points);
  const p = offset(points, sides, -EDGE / 2);
  const n = p.length / 2;
  if (fan) {
    for (let i = 1; i < n - 1; i += 2) {
      const last = Math.min(i + 2, n - 1);
      corner4(out, p, 0, i, i + 1, last, tint, alpha);
    }
  } else {
    const t = triangulate(p);
    for (let i = 0; i < t.length; i += 3) corner4(out, p, t[i]!, t[i + 1]!, t[i + 2]!, t[i + 2]!, tint, alpha);
  }
  ring(out, points, sides, -EDGE / 2, EDGE / 2, tint, alpha, TRANSPARENT_OUTER);
}

/** Draws the line around a shape. */
export function strokeShape(out: QuadList, points: number[], width: number, tint: number, alpha: number): void {
  const sides = normals(points);
  const half = width / 2;
  const edge = Math.min(EDGE / 2, half);
  ring(out, points, sides, -half - edge, -half + edge, tint, alpha, TRANSPARENT_INNER);
  if (half > edge) ring(out, points, sides, -half + edge, half - edge, tint, alpha, 0);
  ring(out, points, sides, half - edge, half + edge, tint, alpha, TRANSPARENT_OUTER);
}

export function drawLine(
  out: QuadList,
  x1: number,
  y1: number,
  x2: number,
  y2: number,
  width: number,
  tint: number,
  alpha: number,
): void {
  const length = Math.hypot(x2 - x1, y2 - y1);
  if (!length) return;
  // An upright line of whole pixels is sharp as it is.
  const edge = x1 === x2 || y1 === y2 ? 0 : Math.min(EDGE, width) / 2;
  const nx = (y2 - y1) / length;
  const ny = (x1 - x2) / length;
  const side = (from: number, to: number, soft: number) =>
    out.quad(
      null,
      tint,
      alpha,
      soft,
      x1 + nx * from,
      y1 + ny * from,
      x2 + nx * from,
      y2 + ny * from,
      x2 + nx * to,
      y2 + ny * to,
      x1 + nx * to,
      y1 + ny * to,
    );
  const half = width / 2;
  if (half > edge) side(edge - half, half - edge, 0);
  if (!edge) return;
  side(half - edge, half + edge, TRANSPARENT_OUTER);
  side(edge - half, -half - edge, TRANSPARENT_OUTER);
}

function corner4(out: QuadList, p: number[], a: number, b: number, c: number, d: number, tint: number, alpha: number) {
  out.quad(
    null,
    tint,
    alpha,
    0,
    p[a * 2]!,
    p[a * 2 + 1]!,
    p[b * 2]!,
    p[b * 2 + 1]!,
    p[c * 2]!,
    p[c * 2 + 1]!,
    p[d * 2]!,
    p[d * 2 + 1]!,
  );
}

/** The band between two distances from a shape's edge. */
function ring(
  out: QuadList,
  points: number[],
  sides: number[],
  from: number,
  to: number,
  tint: number,
  alpha: number,
  soft: number,
): void {
  const inner = offset(points, sides, from);
  const outer = offset(points, sides, to);
  for (let i = 0, j = points.length - 2; i < points.length; j = i, i += 2) {
    out.quad(
      null,
      tint,
      alpha,
      soft,
      inner[j]!,
      inner[j + 1]!,
      inner[i]!,
      inner[i + 1]!,
      outer[i]!,
      outer[i + 1]!,
      outer[j]!,
      outer[j + 1]!,
    );
  }
}

function offset(points: number[], sides: number[], distance: number): number[] {
  return points.map((value, i) => value + sides[i]! * distance);
}

/** Where each corner goes when all sides move outwards by 1. */
function normals(points: number[]): number[] {
  const n = points.length;
  const outwards = area(points) > 0 ? 1 : -1;
  const result: number[] = [];
  for (let i = 0; i < n; i += 2) {
    const [ax, ay] = sideNormal(points, (i + n - 2) % n, i);
    const [bx, by] = sideNormal(points, i, (i + 2) % n);
    // Very sharp corners would reach out endlessly.
    const k = outwards / Math.max(0.3, 1 + ax * bx + ay * by);
    result.push((ax + bx) * k, (ay + by) * k);
  }
  return result;
}

function sideNormal(p: number[], i: number, j: number): [number, number] {
  const dx = p[j]! - p[i]!;
  const dy = p[j + 1]! - p[i + 1]!;
  const length = Math.hypot(dx, dy) || 1;
  return [dy / length, -dx / length];
}

/** Twice the area; positive when the corners run clockwise on the screen. */
function area(p: number[]): number {
  let sum = 0;
  for (let i = 0, j = p.length - 2; i < p.length; j = i, i += 2) sum += p[j]! * p[i + 1]! - p[i]! * p[j + 1]!;
  return sum;
}

/** Cuts a shape without crossing sides into triangles, ear by ear; gives the numbers of the corners. */
export function triangulate(p: number[]): number[] {
  const turn = area(p) > 0 ? 1 : -1;
  const rest = Array.from({ length: p.length / 2 }, (_, i) => i);
  const triangles: number[] = [];
  const cross = (a: number, b: number, c: number) =>
    turn *
    ((p[b * 2]! - p[a * 2]!) * (p[c * 2 + 1]! - p[a * 2 + 1]!) -
      (p[b * 2 + 1]! - p[a * 2 + 1]!) * (p[c * 2]! - p[a * 2]!));
  let failed = 0;
  for (let i = 0; rest.length > 3 && failed < rest.length; ) {
    const n = rest.length;
    const a = rest[(i + n - 1) % n]!;
    const b = rest[i % n]!;
    const c = rest[(i + 1) % n]!;
    const isEar =
      cross(a, b, c) > 0 &&
      !rest.some(
        (q) => q !== a && q !== b && q !== c && cross(a, b, q) >= 0 && cross(b, c, q) >= 0 && cross(c, a, q) >= 0,
      );
    if (isEar) {
      triangles.push(a, b, c);
      rest.splice(i % n, 1);
      failed = 0;
    } else {
      i++;
      failed++;
    }
    i %= rest.length;
  }
  if (rest.length >= 3) triangles.push(rest[0]!, rest[1]!, rest[2]!);
  return triangles;
}
