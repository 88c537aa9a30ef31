/*
 * Turns what a sprite draws into quads. A command fixes its box when it is made, and `build`
 * appends its quads to a list that may already hold those of others, so later changes to them
 * start from the count noted at the beginning. Pictures go through slicing or tiling where asked
 * for, plain boxes are quads without a texture, and lines and shapes are left to the helpers for
 * shapes. Text alone needs a step before `build`: it must be shown first to have any quads.
 */
import type { Rect } from '../geom/Rect';
import type { Texture } from '../texture/Texture';
import type { DrawnText, TextQuad } from './DrawnText';
import { type PictureQuad, QuadList, SHARP } from './QuadList';
import { drawLine, fillShape, strokeShape } from './shapes';

const WHITE = 0xffffff;
const HALF = 0.5;

/** One thing that a sprite draws. Kept by whoever wants to take it off again. */
export abstract class DrawCmd {
  constructor(
    readonly x: number,
    readonly y: number,
    readonly width: number,
    readonly height: number,
  ) {}

  /** Adds the quads as they are now. */
  abstract build(out: QuadList): void;

  /** The pictures that it draws from, but for letters. */
  get textures(): readonly Texture[] {
    return [];
  }

  /** All that it draws, if that is one upright picture. */
  toPicture(): PictureQuad | null {
    return null;
  }

  /**
   * Overwrites the caller's rect with the box given at construction; nothing is measured anew.
   */
  getBounds(to: Rect): Rect {
    return to.setTo(this.x, this.y, this.width, this.height);
  }
}

/**
 * Shared by all calls of `toPicture`, so it has to be cleared before each use, or quads of an
 * earlier command would be counted too.
 */
const scratch = new QuadList();

export class TextureCmd extends DrawCmd {
  constructor(
    readonly texture: Texture,
    x: number,
    y: number,
    width: number,
    height: number,
    readonly grid: string | undefined,
    readonly tint: number,
    readonly alpha: number,
    readonly rotation: number,
  ) {
    super(x, y, width, height);
  }

  override get textures(): readonly Texture[] {
    return [this.texture];
  }

  override toPicture(): PictureQuad | null {
    // Slices make several quads and a turned picture isn't upright, so neither can pass as one
    // picture.
    if (this.grid || this.rotation) return null;
    scratch.clear();
    this.build(scratch);
    return scratch.toPicture();
  }

  build(out: QuadList): void {
    const { texture: t, x, y, width, height, tint, alpha } = this;
    const first = out.count;
    if (this.grid) drawSlices(out, t, parseGrid(this.grid), x, y, width, height, tint, alpha);
    else out.part(t, 0, 0, t.sourceWidth, t.sourceHeight, x, y, width, height, tint, alpha);
    // Turns only the quads added here, about the middle of the box: one at 10, 20 of 40 by 60
    // turns about 30, 50.
    if (this.rotation) out.turn(first, this.rotation, x + width / 2, y + height / 2);
  }
}

export class TileCmd extends DrawCmd {
  constructor(
    readonly texture: Texture,
    x: number,
    y: number,
    width: number,
    height: number,
    readonly type: 'repeat' | 'repeat-x' | 'repeat-y',
  ) {
    super(x, y, width, height);
  }

  override get textures(): readonly Texture[] {
    return [this.texture];
  }

  build(out: QuadList): void {
    const { texture: t, x, y, width, height, type } = this;
    // Across the direction of repeating there is at most one tile. With "repeat-y", a box 100 wide
    // and a picture 30 wide give a column of 30 at the left edge; a box of 20 cuts the picture to
    // 20.
    const w = type === 'repeat-y' ? Math.min(width, t.sourceWidth) : width;
    const h = type === 'repeat-x' ? Math.min(height, t.sourceHeight) : height;
    drawTiles(out, t, 0, 0, t.sourceWidth, t.sourceHeight, x, y, w, h, WHITE, 1);
  }
}

export class TextCmd extends DrawCmd {
  /**
   * Empty until `show` has run; a `build` before that adds nothing.
   */
  private quads: readonly TextQuad[] = [];

  constructor(
    readonly text: DrawnText,
    x: number,
    y: number,
  ) {
    super(x, y, text.width, text.height);
  }

  /** Keeps the text in its texture for this frame. True when it has got another place there. */
  show(): boolean {
    const quads = this.text.show();
    // Compares the arrays themselves, not their contents: the same array means that the quads
    // built before still hold.
    if (quads === this.quads) return false;
    this.quads = quads;
    return true;
  }

  build(out: QuadList): void {
    const first = out.count;
    for (const q of this.quads) {
      const t = q.texture;
      out.part(t, 0, 0, t.sourceWidth, t.sourceHeight, this.x + q.x, this.y + q.y, q.width, q.height, q.tint, 1);
    }
    // Marks just this text's quads; those of earlier commands in the list keep their own setting.
    for (let i = first; i < out.count; i++) out.soft[i] = SHARP;
  }
}

export class LineCmd extends DrawCmd {
  constructor(
    private readonly x1: number,
    private readonly y1: number,
    private readonly x2: number,
    private readonly y2: number,
    private readonly thickness: number,
    private readonly tint: number,
  ) {
    // The box reaches half the thickness beyond both ends, whichever way the line runs: from 10,
    // 10 to 50, 10 with thickness 4 it is 8, 8, 44 by 4.
    const half = thickness / 2;
    super(
      Math.min(x1, x2) - half,
      Math.min(y1, y2) - half,
      Math.abs(x2 - x1) + thickness,
      Math.abs(y2 - y1) + thickness,
    );
  }

  build(out: QuadList): void {
    drawLine(out, this.x1, this.y1, this.x2, this.y2, this.thickness, this.tint, 1);
  }
}

export class RectCmd extends DrawCmd {
  constructor(
    x: number,
    y: number,
    width: number,
    height: number,
    private readonly fill: number | null,
    private readonly line: number | null,
    private readonly lineWidth: number,
    private readonly alpha: number,
  ) {
    super(x, y, width, height);
  }

  build(out: QuadList): void {
    const { x, y, width, height, fill, line, alpha } = this;
    // Null means no fill; 0 is black and must be drawn, so a test for truth would not do. The fill
    // comes first, to lie under the line.
    if (fill !== null) box(out, x, y, x + width, y + height, fill, alpha);
    if (line === null) return;
    const half = this.lineWidth / 2;
    const right = x + width;
    const bottom = y + height;
    // The line lies half inside and half outside the edge. The upper and lower bars take the
    // corners and the side bars fit between them, as overlaps would show darker when alpha is
    // below 1.
    box(out, x - half, y - half, right + half, y + half, line, alpha);
    box(out, x - half, bottom - half, right + half, bottom + half, line, alpha);
    box(out, x - half, y + half, x + half, bottom - half, line, alpha);
    box(out, right - half, y + half, right + half, bottom - half, line, alpha);
  }
}

/** Circles, pies and everything with corners. */
export class ShapeCmd extends DrawCmd {
  constructor(
    readonly points: number[],
    private readonly fill: number | null,
    private readonly line: number | null,
    private readonly lineWidth: number,
    private readonly fan: boolean,
  ) {
    // Points are x and y in turn. Starting from the infinities lets the first point set all four
    // sides.
    let left = Number.POSITIVE_INFINITY;
    let top = Number.POSITIVE_INFINITY;
    let right = Number.NEGATIVE_INFINITY;
    let bottom = Number.NEGATIVE_INFINITY;
    for (let i = 0; i < points.length; i += 2) {
      left = Math.min(left, points[i]!);
      right = Math.max(right, points[i]!);
      top = Math.min(top, points[i + 1]!);
      bottom = Math.max(bottom, points[i + 1]!);
    }
    super(left, top, right - left, bottom - top);
  }

  build(out: QuadList): void {
    if (this.fill !== null) fillShape(out, this.points, this.fill, 1, this.fan);
    if (this.line !== null) strokeShape(out, this.points, this.lineWidth, this.line, 1);
  }
}

function box(out: QuadList, x0: number, y0: number, x1: number, y1: number, tint: number, alpha: number): void {
  out.quad(null, tint, alpha, 0, x0, y0, x1, y0, x1, y1, x0, y1);
}

type Grid = readonly [top: number, right: number, bottom: number, left: number, repeat: number];

/**
 * Each text is parsed once and its sizes are shared by all that use it, so they must not be
 * changed.
 */
const grids = new Map<string, Grid>();

/** "top,right,bottom,left[,repeat]": the edges that keep their size when a picture is stretched. */
function parseGrid(grid: string): Grid {
  let sizes = grids.get(grid);
  if (!sizes) {
    // Missing or unreadable numbers become 0: "4,6" gives 4 at the top, 6 at the right and nothing
    // else.
    const n = grid.split(',').map((s) => Number(s) || 0);
    sizes = [n[0] ?? 0, n[1] ?? 0, n[2] ?? 0, n[3] ?? 0, n[4] ?? 0];
    grids.set(grid, sizes);
  }
  return sizes;
}

function drawSlices(
  out: QuadList,
  t: Texture,
  [top, right, bottom, left, repeat]: Grid,
  x: number,
  y: number,
  width: number,
  height: number,
  tint: number,
  alpha: number,
): void {
  // A box smaller than the corners gets smaller corners.
  const kx = Math.min(1, width / (left + right || 1));
  // `|| 1` avoids dividing by 0 when there are no edges. Across, edges of 20 and 20 in a box 30
  // wide give a factor of 0.75: corners of 15 each and no middle.
  const ky = Math.min(1, height / (top + bottom || 1));
  // `sx` and `sy` are the cuts in the picture, `dx` and `dy` the same cuts in the box; slice `col`
  // lies between entries `col` and `col + 1`.
  const sx = [0, left, t.sourceWidth - right, t.sourceWidth];
  const sy = [0, top, t.sourceHeight - bottom, t.sourceHeight];
  const dx = [x, x + left * kx, x + width - right * kx, x + width];
  const dy = [y, y + top * ky, y + height - bottom * ky, y + height];
  for (let row = 0; row < 3; row++) {
    for (let col = 0; col < 3; col++) {
      const sw = sx[col + 1]! - sx[col]!;
      const sh = sy[row + 1]! - sy[row]!;
      const w = dx[col + 1]! - dx[col]!;
      const h = dy[row + 1]! - dy[row]!;
      // Edges of 0 and middles squeezed to nothing have no slice.
      if (sw <= 0 || sh <= 0 || w <= 0 || h <= 0) continue;
      // Only the middle is repeated; the edges between the corners are stretched even then.
      if (repeat && row === 1 && col === 1) {
        drawTiles(out, t, sx[1]!, sy[1]!, sw, sh, dx[1]!, dy[1]!, w, h, tint, alpha);
        continue;
      }
      // A stretched slice is read half a pixel further in, so that smoothing doesn't mix in the
      // pixels of the slice beside it. Slices that aren't enlarged need no inset.
      const insetX = col === 1 && w > sw ? HALF : 0;
      const insetY = row === 1 && h > sh ? HALF : 0;
      out.part(t, sx[col]!, sy[row]!, sw, sh, dx[col]!, dy[row]!, w, h, tint, alpha, insetX, insetY);
    }
  }
}

/** Repeats a cut of the picture over a box; the last row and column are cut off. */
function drawTiles(
  out: QuadList,
  t: Texture,
  sx: number,
  sy: number,
  sw: number,
  sh: number,
  x: number,
  y: number,
  width: number,
  height: number,
  tint: number,
  alpha: number,
): void {
  // No inset only if the tile is the whole source, since otherwise other pixels lie beside it.
  const inset = t.width < t.source.width || t.height < t.source.height || sw < t.width || sh < t.height ? HALF : 0;
  // `sw` and `sh` must be above 0, or the loops never end. The cut shrinks together with the box,
  // so the last tile isn't squeezed: 70 filled with tiles of 30 gives 30, 30 and 10.
  for (let top = 0; top < height; top += sh) {
    const h = Math.min(sh, height - top);
    for (let left = 0; left < width; left += sw) {
      const w = Math.min(sw, width - left);
      out.part(t, sx, sy, w, h, x + left, y + top, w, h, tint, alpha, inset, inset);
    }
  }
}
