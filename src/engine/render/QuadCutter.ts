/*
 * Turns one quad of a QuadList into the part that a clip lets through and writes that part into a
 * batch. take() comes first: it moves the corners into pixels and keeps their bounds, from which
 * isOutside() and isInside() answer without cutting. cut() then needs the same list and index,
 * since it reads places and soft edges from the list but uses the corners left by take(). The
 * fields hold one quad at a time, so each take() overwrites the one before.
 */
import { QUAD_SIZE, type QuadList } from '../display/QuadList';
import type { Matrix } from '../geom/Matrix';
import { type Batch, CORNER_LOOK, CORNER_POINT } from './Batch';
import { type Clip, clockwise, cutPolygon, type Piece } from './Clip';

/** Cuts quads to the area in which they may show. */
export class QuadCutter {
  /** The corners in pixels. */
  private readonly points = [0, 0, 0, 0, 0, 0, 0, 0];
  private left = 0;
  private top = 0;
  private right = 0;
  private bottom = 0;
  // Place in the picture and soft edge go evenly over the quad: from its first corner along its first side (a) and its last (b).
  private ax = 0;
  private ay = 0;
  private bx = 0;
  private by = 0;
  private area = 0;
  private u = 0;
  private v = 0;
  private width = 0;
  private height = 0;
  private alpha = 1;
  private alphaA = 0;
  private alphaB = 0;

  /** Takes the next quad. */
  take(list: QuadList, i: number, m: Matrix, dx: number, dy: number): void {
    const { corners } = list;
    const p = this.points;
    this.left = this.top = Number.POSITIVE_INFINITY;
    this.right = this.bottom = Number.NEGATIVE_INFINITY;
    for (let k = 0, at = i * QUAD_SIZE; k < 8; k += 2, at += 3) {
      const cx = corners[at]!;
      const cy = corners[at + 1]!;
      const x = m.a * cx + m.c * cy + m.tx + dx;
      const y = m.b * cx + m.d * cy + m.ty + dy;
      p[k] = x;
      p[k + 1] = y;
      if (x < this.left) this.left = x;
      if (x > this.right) this.right = x;
      if (y < this.top) this.top = y;
      if (y > this.bottom) this.bottom = y;
    }
  }

  /**
   * A quad that merely touches the edge counts as outside: with its right at 100 and clip.left at
   * 100 nothing would show.
   */
  isOutside(clip: Clip): boolean {
    return this.left >= clip.right || this.right <= clip.left || this.top >= clip.bottom || this.bottom <= clip.top;
  }

  /**
   * Says no whenever there are pieces, even if the bounds fit, because pieces may cut or fade
   * inside them.
   */
  isInside(clip: Clip): boolean {
    return (
      !clip.pieces &&
      this.left >= clip.left &&
      this.right <= clip.right &&
      this.top >= clip.top &&
      this.bottom <= clip.bottom
    );
  }

  /** Adds what the quad has in common with the clip. */
  cut(list: QuadList, i: number, clip: Clip, batch: Batch, color: number, extra: number): void {
    this.measure(list, i);
    // Works on a copy, as corner() still measures from the first corner in this.points.
    const area = clockwise(this.points.slice());
    if (!clip.pieces) {
      const { left, top, right, bottom } = clip;
      this.add(cutPolygon([left, top, right, top, right, bottom, left, bottom], area), null, batch, color, extra);
      return;
    }
    for (const { points, fade } of clip.pieces) this.add(cutPolygon(points, area), fade, batch, color, extra);
  }

  private measure({ places, soft }: QuadList, i: number): void {
    const p = this.points;
    this.ax = p[2]! - p[0]!;
    this.ay = p[3]! - p[1]!;
    this.bx = p[6]! - p[0]!;
    this.by = p[7]! - p[1]!;
    this.area = this.ax * this.by - this.ay * this.bx;
    // Corners lie three entries apart, so 2 belongs to the first and 8 to the third, opposite one.
    // The low 16 bits hold u, the high ones v.
    const first = places[i * QUAD_SIZE + 2]!;
    const opposite = places[i * QUAD_SIZE + 8]!;
    this.u = first & 0xffff;
    this.v = first >>> 16;
    this.width = (opposite & 0xffff) - this.u;
    this.height = (opposite >>> 16) - this.v;
    const edges = soft[i]!;
    // Bits 1, 2 and 8 make the first, second and last corner clear. With edges = 9, alpha is 0,
    // alphaA 1 and alphaB 0: the quad fills up along its first side.
    this.alpha = edges & 1 ? 0 : 1;
    this.alphaA = (edges & 2 ? 0 : 1) - this.alpha;
    this.alphaB = (edges & 8 ? 0 : 1) - this.alpha;
  }

  private add(points: number[], fade: Piece['fade'], batch: Batch, color: number, extra: number): void {
    const last = points.length / 2 - 1;
    if (last < 2) return;
    batch.reserve(last);
    // A fan around corner 0. Five corners give 0 1 2 3 and then 0 3 4 4, where the repeated last
    // corner shrinks the quad to a triangle.
    for (let k = 1; k < last; k += 2) {
      const first = batch.add() * 4;
      this.corner(first, points, 0, fade, batch, color, extra);
      this.corner(first + 1, points, k, fade, batch, color, extra);
      this.corner(first + 2, points, k + 1, fade, batch, color, extra);
      this.corner(first + 3, points, Math.min(k + 2, last), fade, batch, color, extra);
    }
  }

  private corner(
    index: number,
    points: number[],
    k: number,
    fade: Piece['fade'],
    batch: Batch,
    color: number,
    extra: number,
  ): void {
    const x = points[k * 2]!;
    const y = points[k * 2 + 1]!;
    const dx = x - this.points[0]!;
    const dy = y - this.points[1]!;
    // Solves d = s * a + t * b by cross products. In a mirrored quad both signs turn and cancel;
    // without area both shares are 0 instead of a division by zero.
    const s = this.area ? clamp((dx * this.by - dy * this.bx) / this.area) : 0;
    const t = this.area ? clamp((this.ax * dy - this.ay * dx) / this.area) : 0;
    let alpha = clamp(this.alpha + s * this.alphaA + t * this.alphaB);
    if (fade) alpha *= clamp(fade[0] * x + fade[1] * y + fade[2]);
    const { floats } = batch.points;
    const point = index * CORNER_POINT;
    floats[point] = x * batch.scaleX + batch.originX;
    floats[point + 1] = y * batch.scaleY + batch.originY;
    const { words } = batch.looks;
    const look = index * CORNER_LOOK;
    words[look] = (Math.round(this.u + s * this.width) | (Math.round(this.v + t * this.height) << 16)) >>> 0;
    // Only the top byte is scaled: 0x80ffffff at alpha 0.5 becomes 0x40ffffff.
    words[look + 1] = ((color & 0xffffff) | (Math.round((color >>> 24) * alpha) << 24)) >>> 0;
    words[look + 2] = extra;
  }
}

function clamp(v: number): number {
  return Math.max(0, Math.min(1, v));
}
