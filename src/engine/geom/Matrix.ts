import type { Point } from './Point';
import { Rect } from './Rect';

/** Turns a sprite's own coordinates into its parent's: x' = a·x + c·y + tx, y' = b·x + d·y + ty. */
export class Matrix {
  constructor(
    public a = 1,
    public b = 0,
    public c = 0,
    public d = 1,
    public tx = 0,
    public ty = 0,
  ) {}

  setTo(a: number, b: number, c: number, d: number, tx: number, ty: number): this {
    this.a = a;
    this.b = b;
    this.c = c;
    this.d = d;
    this.tx = tx;
    this.ty = ty;
    return this;
  }

  copy(m: Matrix): this {
    return this.setTo(m.a, m.b, m.c, m.d, m.tx, m.ty);
  }

  /** First `inner`, then `outer`. Either may be this matrix. */
  combine(outer: Matrix, inner: Matrix): this {
    const { a, b, c, d, tx, ty } = inner;
    const o = outer;
    return this.setTo(
      o.a * a + o.c * b,
      o.b * a + o.d * b,
      o.a * c + o.c * d,
      o.b * c + o.d * d,
      o.a * tx + o.c * ty + o.tx,
      o.b * tx + o.d * ty + o.ty,
    );
  }

  /** The way back. What is scaled to nothing has none and becomes a plain matrix. */
  invert(): this {
    const { a, b, c, d, tx, ty } = this;
    const det = a * d - b * c;
    if (!det) return this.setTo(1, 0, 0, 1, 0, 0);
    return this.setTo(d / det, -b / det, -c / det, a / det, (c * ty - d * tx) / det, (b * tx - a * ty) / det);
  }

  /** Without rotation, rectangles stay rectangles. */
  get isUpright(): boolean {
    return this.b === 0 && this.c === 0;
  }

  apply(p: Point): Point {
    return p.setTo(this.a * p.x + this.c * p.y + this.tx, this.b * p.x + this.d * p.y + this.ty);
  }

  /** The way back. Of something scaled to nothing, every point comes back as the far end. */
  applyInverse(p: Point): Point {
    const { a, b, c, d } = this;
    const det = a * d - b * c;
    if (!det) return p.setTo(Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY);
    const x = p.x - this.tx;
    const y = p.y - this.ty;
    return p.setTo((d * x - c * y) / det, (a * y - b * x) / det);
  }

  /** The upright rectangle around the turned one. */
  applyRect(r: Rect, to = new Rect()): Rect {
    const { a, b, c, d } = this;
    const { x, y, width, height } = r;
    const left = Math.min(0, a * width) + Math.min(0, c * height);
    const right = Math.max(0, a * width) + Math.max(0, c * height);
    const top = Math.min(0, b * width) + Math.min(0, d * height);
    const bottom = Math.max(0, b * width) + Math.max(0, d * height);
    return to.setTo(a * x + c * y + this.tx + left, b * x + d * y + this.ty + top, right - left, bottom - top);
  }
}
