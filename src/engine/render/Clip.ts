import type { Matrix } from '../geom/Matrix';
import type { Rect } from '../geom/Rect';

/** An area without dents. x and y of each corner in turn, clockwise. */
export interface Piece {
  points: number[];
  /** Soft edges of shapes: alpha = x · fade[0] + y · fade[1] + fade[2]. Null: full. */
  fade: readonly [number, number, number] | null;
}

/** Where something may show, in pixels of what is drawn into. */
export class Clip {
  constructor(
    readonly left: number,
    readonly top: number,
    readonly right: number,
    readonly bottom: number,
    /** The shape inside that rectangle; null for all of it. */
    readonly pieces: readonly Piece[] | null = null,
  ) {}

  get isEmpty(): boolean {
    return this.right <= this.left || this.bottom <= this.top;
  }

  /** Areas of other shapes are never taken for equal. */
  equals({ left, top, right, bottom, pieces }: Clip): boolean {
    const isBox = !this.pieces && !pieces;
    return isBox && this.left === left && this.top === top && this.right === right && this.bottom === bottom;
  }

  /** What is left of this area inside a rectangle of a sprite. */
  cutToRect(m: Matrix, r: Rect): Clip {
    if (m.isUpright) {
      const x0 = m.a * r.x + m.tx;
      const x1 = x0 + m.a * r.width;
      const y0 = m.d * r.y + m.ty;
      const y1 = y0 + m.d * r.height;
      return this.cutToBox(Math.min(x0, x1), Math.min(y0, y1), Math.max(x0, x1), Math.max(y0, y1));
    }
    const points: number[] = [];
    for (const [x, y] of [
      [r.x, r.y],
      [r.right, r.y],
      [r.right, r.bottom],
      [r.x, r.bottom],
    ] as const)
      points.push(m.a * x + m.c * y + m.tx, m.b * x + m.d * y + m.ty);
    return this.cutToPieces([{ points: clockwise(points), fade: null }]);
  }

  cutToBox(left: number, top: number, right: number, bottom: number): Clip {
    const x0 = Math.max(left, this.left);
    const y0 = Math.max(top, this.top);
    const x1 = Math.min(right, this.right);
    const y1 = Math.min(bottom, this.bottom);
    if (!this.pieces) return new Clip(x0, y0, x1, y1);
    const box = [x0, y0, x1, y0, x1, y1, x0, y1];
    return new Clip(x0, y0, x1, y1, overlap(this.pieces, [{ points: box, fade: null }]));
  }

  cutToPieces(pieces: readonly Piece[]): Clip {
    const { left, top, right, bottom } = this;
    const own = this.pieces ?? [{ points: [left, top, right, top, right, bottom, left, bottom], fade: null }];
    const rest = overlap(pieces, own);
    let x0 = right;
    let y0 = bottom;
    let x1 = left;
    let y1 = top;
    for (const { points } of rest) {
      for (let i = 0; i < points.length; i += 2) {
        x0 = Math.min(x0, points[i]!);
        x1 = Math.max(x1, points[i]!);
        y0 = Math.min(y0, points[i + 1]!);
        y1 = Math.max(y1, points[i + 1]!);
      }
    }
    return new Clip(x0, y0, x1, y1, rest);
  }
}

function overlap(a: readonly Piece[], b: readonly Piece[]): Piece[] {
  const result: Piece[] = [];
  for (const one of a) {
    for (const other of b) {
      const points = cutPolygon(one.points, other.points);
      // Where two soft edges meet, one is soft enough.
      if (points.length >= 6) result.push({ points, fade: one.fade ?? other.fade });
    }
  }
  return result;
}

/** What two areas without dents have in common. Both clockwise. */
export function cutPolygon(subject: readonly number[], area: readonly number[]): number[] {
  let points = subject as number[];
  for (let i = 0, j = area.length - 2; i < area.length && points.length; j = i, i += 2) {
    const x0 = area[j]!;
    const y0 = area[j + 1]!;
    const dx = area[i]! - x0;
    const dy = area[i + 1]! - y0;
    if (dx === 0 && dy === 0) continue;
    points = cutSide(points, x0, y0, dx, dy);
  }
  return points === subject ? points.slice() : points;
}

function cutSide(points: number[], x0: number, y0: number, dx: number, dy: number): number[] {
  const n = points.length;
  let px = points[n - 2]!;
  let py = points[n - 1]!;
  let before = dx * (py - y0) - dy * (px - x0);
  let allIn = before >= 0;
  for (let i = 0; allIn && i < n; i += 2) allIn = dx * (points[i + 1]! - y0) - dy * (points[i]! - x0) >= 0;
  if (allIn) return points;
  const result: number[] = [];
  for (let i = 0; i < n; i += 2) {
    const x = points[i]!;
    const y = points[i + 1]!;
    const side = dx * (y - y0) - dy * (x - x0);
    if (side >= 0 !== before >= 0) {
      const t = before / (before - side);
      result.push(px + (x - px) * t, py + (y - py) * t);
    }
    if (side >= 0) result.push(x, y);
    px = x;
    py = y;
    before = side;
  }
  return result;
}

/** Gives the corners in clockwise order, which mirrored sprites turn around. */
export function clockwise(p: number[]): number[] {
  let area = 0;
  for (let i = 0, j = p.length - 2; i < p.length; j = i, i += 2) area += p[j]! * p[i + 1]! - p[i]! * p[j + 1]!;
  if (area >= 0) return p;
  const turned: number[] = [];
  for (let i = p.length - 2; i >= 0; i -= 2) turned.push(p[i]!, p[i + 1]!);
  return turned;
}
