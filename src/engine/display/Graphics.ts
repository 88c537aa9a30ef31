import { Rect } from '../geom/Rect';
import type { TextStyle } from '../text/TextStyle';
import { Texture } from '../texture/Texture';
import { changes } from './changes';
import { parseColor } from './color';
import { type DrawCmd, LineCmd, RectCmd, ShapeCmd, TextCmd, TextureCmd, TileCmd } from './DrawCmd';
import { textSource } from './DrawnText';
import { type PictureQuad, QuadList } from './QuadList';
import type { Sprite } from './Sprite';
import { circlePoints } from './shapes';

export interface DrawOptions {
  /** "top,right,bottom,left[,repeat]": edges that keep their size; repeat 1 tiles the middle. */
  grid?: string;
  alpha?: number;
  tint?: string;
  /** Degrees about the middle of the picture. */
  rotation?: number;
}

const WHITE = 0xffffff;
const scratch = new Rect();

const color = (value: string | null | undefined) => (value ? parseColor(value) : null);

/** What a sprite itself draws, below its children: a kept list of pictures, texts and shapes. Clear and draw again when data change. */
export class Graphics {
  readonly cmds: DrawCmd[] = [];
  private list: QuadList | null = null;
  /** Undefined until somebody asks. */
  private onlyPicture: PictureQuad | null | undefined;
  private bounds: Rect | null = null;
  private stale = false;
  private texts = 0;

  constructor(readonly owner: Sprite | null = null) {}

  clear(): void {
    if (!this.cmds.length) return;
    this.cmds.length = 0;
    this.texts = 0;
    this.change();
  }

  isEmpty(): boolean {
    return !this.cmds.length;
  }

  /** An address that isn't loaded draws nothing: load it, then draw again. */
  drawTexture(t: Texture | string, x: number, y: number, w?: number, h?: number, opt?: DrawOptions): DrawCmd {
    const texture = typeof t === 'string' ? Texture.find(t) : t;
    if (!texture) return this.nothing(x, y);
    const width = w ?? texture.sourceWidth;
    const height = h ?? texture.sourceHeight;
    const tint = opt?.tint ? parseColor(opt.tint) : WHITE;
    return this.add(new TextureCmd(texture, x, y, width, height, opt?.grid, tint, opt?.alpha ?? 1, opt?.rotation ?? 0));
  }

  fillTexture(
    t: Texture | string,
    x: number,
    y: number,
    w: number,
    h: number,
    type: 'repeat' | 'repeat-x' | 'repeat-y' = 'repeat',
  ): DrawCmd {
    const texture = typeof t === 'string' ? Texture.find(t) : t;
    return texture ? this.add(new TileCmd(texture, x, y, w, h, type)) : this.nothing(x, y);
  }

  /** x and y are the point that `align` and `valign` speak of: by default the top left corner. */
  fillText(text: string, x: number, y: number, style: TextStyle): DrawCmd {
    const drawn = textSource.get(text, style);
    if (style.align === 'center') x -= drawn.width / 2;
    else if (style.align === 'right') x -= drawn.width;
    if (style.valign === 'middle') y -= drawn.height / 2;
    else if (style.valign === 'bottom') y -= drawn.height;
    this.texts++;
    return this.add(new TextCmd(drawn, x, y));
  }

  drawRect(
    x: number,
    y: number,
    w: number,
    h: number,
    fill: string | null,
    line?: string | null,
    lineWidth = 1,
    alpha = 1,
  ): DrawCmd {
    return this.add(new RectCmd(x, y, w, h, color(fill), color(line), lineWidth, alpha));
  }

  drawCircle(x: number, y: number, r: number, fill: string | null, line?: string | null, lineWidth = 1): DrawCmd {
    return this.add(new ShapeCmd(circlePoints(x, y, r), color(fill), color(line), lineWidth, true));
  }

  /** A piece of cake. Degrees, 0 to the right, clockwise. */
  drawPie(x: number, y: number, r: number, start: number, end: number, fill: string): DrawCmd {
    const points = circlePoints(x, y, r, start, end);
    if (Math.abs(end - start) < 360) points.unshift(x, y);
    return this.add(new ShapeCmd(points, color(fill), null, 0, true));
  }

  /** Corners as x, y in turn, from the given point. */
  drawPoly(x: number, y: number, points: number[], fill: string | null, line?: string | null, lineWidth = 1): DrawCmd {
    const placed = points.map((value, i) => value + (i % 2 ? y : x));
    return this.add(new ShapeCmd(placed, color(fill), color(line), lineWidth, false));
  }

  drawLine(x1: number, y1: number, x2: number, y2: number, line: string, width = 1): DrawCmd {
    return this.add(new LineCmd(x1, y1, x2, y2, width, parseColor(line)));
  }

  /** Draws in the place of a command, so that what lies above it stays above. Does nothing when that one has gone. */
  replaceCmd(cmd: DrawCmd, draw: () => void): void {
    const i = this.cmds.indexOf(cmd);
    if (i < 0) return;
    const end = this.cmds.length;
    draw();
    this.cmds.splice(i, 1, ...this.cmds.splice(end));
    this.change();
  }

  getBounds(): Rect {
    return this.ownBounds().clone();
  }

  /** The same without a copy, for reading only. */
  ownBounds(): Rect {
    if (!this.bounds) {
      this.bounds = new Rect();
      for (const cmd of this.cmds) this.bounds.add(cmd.getBounds(scratch));
    }
    return this.bounds;
  }

  /** All that it draws, if that is one upright picture. */
  get picture(): PictureQuad | null {
    if (this.onlyPicture === undefined) this.onlyPicture = this.cmds.length === 1 ? this.cmds[0]!.toPicture() : null;
    return this.onlyPicture;
  }

  get hasTexts(): boolean {
    return this.texts > 0;
  }

  /** Keeps the texts alive for a picture that shows them as the last one did. False when one has got another place. */
  keepTexts(): boolean {
    for (const cmd of this.cmds) if (cmd instanceof TextCmd && cmd.show()) this.stale = true;
    return !this.stale;
  }

  /** The quads as they stand now. */
  show(): QuadList {
    if (this.texts) this.keepTexts();
    this.list ??= new QuadList();
    if (this.stale) {
      this.stale = false;
      this.list.clear();
      for (const cmd of this.cmds) cmd.build(this.list);
    }
    return this.list;
  }

  /** Draws what was made elsewhere; one command may stand in several graphics. */
  add<T extends DrawCmd>(cmd: T): T {
    this.cmds.push(cmd);
    this.change();
    return cmd;
  }

  private nothing(x: number, y: number): DrawCmd {
    return this.add(new RectCmd(x, y, 0, 0, null, null, 0, 0));
  }

  /** Says that a command draws something else from now on. */
  change(): void {
    this.bounds = null;
    this.stale = true;
    this.onlyPicture = undefined;
    if (this.owner) this.owner.changed();
    else changes.count++;
  }
}
