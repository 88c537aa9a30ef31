import type { Texture, TextureSource } from '../texture/Texture';

/** Numbers a corner: x, y, and its place in the picture. */
const CORNER = 3;
export const QUAD_SIZE = 4 * CORNER;

/** Beside the bits of the transparent corners: letters, which are sharp only on whole pixels of the screen. */
export const SHARP = 16;

/** A place in a picture, 0 to 1 each way, as the graphics card reads it. */
export function packPlace(u: number, v: number): number {
  return (Math.round(u * 0xffff) | (Math.round(v * 0xffff) << 16)) >>> 0;
}

/** A quad that stands upright and shows a cut of a picture: all that most sprites draw. */
export interface PictureQuad {
  source: TextureSource;
  left: number;
  top: number;
  right: number;
  bottom: number;
  /** Where the cut begins and ends in the picture. */
  from: number;
  to: number;
  tint: number;
  alpha: number;
}

/** Quads in the coordinates of the sprite that draws them. The corners run around, from the top left one. */
export class QuadList {
  count = 0;
  corners = new Float32Array(QUAD_SIZE);
  /** The same memory, for the places in the picture. */
  places = new Uint32Array(this.corners.buffer);
  /** The picture of each quad; null for plain colour. */
  readonly sources: (TextureSource | null)[] = [];
  /** Colour to multiply with, red in the lowest byte. */
  readonly tints: number[] = [];
  readonly alphas: number[] = [];
  /** Bits of the corners that are transparent, as at the soft edge of shapes; or `SHARP`. */
  readonly soft: number[] = [];

  clear(): void {
    this.count = 0;
    this.sources.length = 0;
  }

  /**
   * Draws a cut of the picture, given in pixels of its full size, into a box. What was trimmed off stays empty.
   * Where the cut is stretched or repeated, half a pixel is left out on both sides (`insetX`, `insetY`): else the
   * neighbouring pixels would shine through.
   */
  part(
    t: Texture,
    sx: number,
    sy: number,
    sw: number,
    sh: number,
    x: number,
    y: number,
    w: number,
    h: number,
    tint: number,
    alpha: number,
    insetX = 0,
    insetY = 0,
  ): void {
    const left = Math.max(sx, t.offsetX);
    const top = Math.max(sy, t.offsetY);
    const right = Math.min(sx + sw, t.offsetX + t.width);
    const bottom = Math.min(sy + sh, t.offsetY + t.height);
    if (right <= left || bottom <= top || !w || !h) return;
    const scaleX = w / sw;
    const scaleY = h / sh;
    const x0 = x + (left - sx) * scaleX;
    const y0 = y + (top - sy) * scaleY;
    const x1 = x + (right - sx) * scaleX;
    const y1 = y + (bottom - sy) * scaleY;
    const { source } = t;
    const u0 = (t.x + left - t.offsetX + insetX) / source.width;
    const v0 = (t.y + top - t.offsetY + insetY) / source.height;
    const u1 = (t.x + right - t.offsetX - insetX) / source.width;
    const v1 = (t.y + bottom - t.offsetY - insetY) / source.height;
    this.quad(source, tint, alpha, 0, x0, y0, x1, y0, x1, y1, x0, y1, u0, v0, u1, v1);
  }

  /** Four corners, the upright cut of the picture between them. */
  quad(
    source: TextureSource | null,
    tint: number,
    alpha: number,
    soft: number,
    x0: number,
    y0: number,
    x1: number,
    y1: number,
    x2: number,
    y2: number,
    x3: number,
    y3: number,
    u0 = 0,
    v0 = 0,
    u1 = 0,
    v1 = 0,
  ): void {
    const i = this.count++;
    let at = i * QUAD_SIZE;
    if (at === this.corners.length) {
      const more = new Float32Array(at * 2);
      more.set(this.corners);
      this.corners = more;
      this.places = new Uint32Array(more.buffer);
    }
    const c = this.corners;
    const p = this.places;
    c[at++] = x0;
    c[at++] = y0;
    p[at++] = packPlace(u0, v0);
    c[at++] = x1;
    c[at++] = y1;
    p[at++] = packPlace(u1, v0);
    c[at++] = x2;
    c[at++] = y2;
    p[at++] = packPlace(u1, v1);
    c[at++] = x3;
    c[at++] = y3;
    p[at] = packPlace(u0, v1);
    this.sources[i] = source;
    this.tints[i] = tint;
    this.alphas[i] = alpha;
    this.soft[i] = soft;
  }

  /** The only quad, which must be an upright picture. Null when there is none: all of it was trimmed off. */
  toPicture(): PictureQuad | null {
    const { corners, places, sources, tints, alphas } = this;
    if (!this.count) return null;
    return {
      source: sources[0]!,
      left: corners[0]!,
      top: corners[1]!,
      right: corners[6]!,
      bottom: corners[7]!,
      from: places[2]!,
      to: places[8]!,
      tint: tints[0]!,
      alpha: alphas[0]!,
    };
  }

  /** Turns the quads from the given one on about a point. */
  turn(from: number, degrees: number, cx: number, cy: number): void {
    const angle = (degrees * Math.PI) / 180;
    const cos = Math.cos(angle);
    const sin = Math.sin(angle);
    const c = this.corners;
    for (let at = from * QUAD_SIZE; at < this.count * QUAD_SIZE; at += CORNER) {
      const x = c[at]! - cx;
      const y = c[at + 1]! - cy;
      c[at] = cx + x * cos - y * sin;
      c[at + 1] = cy + x * sin + y * cos;
    }
  }
}
