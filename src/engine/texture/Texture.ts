import { changes } from '../display/changes';

export type Picture = HTMLImageElement | HTMLCanvasElement | OffscreenCanvas | ImageBitmap;

/** A part of a picture, in its pixels. */
export interface Part {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** A picture that the graphics card holds once, however many textures are cut from it. */
export class TextureSource {
  /** Clock time at which the stage was last drawn. While nothing changes on it, that may be long ago. */
  static stageDrawnAt = 0;
  /** Told of each picture that has been loaded. The renderer takes this place. */
  static onPixels: (source: TextureSource) => void = () => {};

  /** Raised when the picture's pixels change, so that the renderer sends them again. */
  version = 0;
  /** The parts that `touch` has told of since the renderer sent the pixels last. None: all of it. */
  readonly changed: Part[] = [];
  /** The pixels were given back. Textures that were cut from it stay valid. */
  destroyed = false;
  /** Clock time at which this was last drawn; the renderer notes it. */
  drawnAt = -1;
  /** How many clips play it now, seen or not. */
  clips = 0;
  /**
   * Brings the pixels back; the renderer calls it when it has to draw a source without them. False: they have failed to come,
   * and rest before the next try. Where it is set, nobody else keeps the pixels once the card has them.
   */
  restore: (() => boolean) | null = null;
  /** The renderer's own notes: its slot in the draw that was last made with it, and what the card holds of it. */
  slot = 0;
  onCard: { readonly version: number } | null = null;
  private pixels = 0;

  constructor(
    public picture: Picture | null,
    readonly width: number,
    readonly height: number,
  ) {
    this.measure();
  }

  /** The memory that it takes: decoded, and once more on the card. */
  get bytes(): number {
    return this.destroyed ? 0 : ((this.picture ? 1 : 0) + (this.onCard ? 1 : 0)) * this.pixels * 4;
  }

  /** Says that pixels of a part have changed: only these are sent again. */
  touch(x: number, y: number, width: number, height: number): void {
    this.version++;
    const last = this.changed.at(-1);
    // Texts that come together mostly stand in one row.
    if (last && last.y === y && last.height === height && x >= last.x && x <= last.x + last.width)
      last.width = Math.max(last.width, x + width - last.x);
    else this.changed.push({ x, y, width, height });
  }

  /** It is part of the picture that stands on the screen now. */
  get isShown(): boolean {
    return this.drawnAt >= TextureSource.stageDrawnAt;
  }

  /** Large ones go to the card over several frames, and show with the last of their rows. */
  get isOnCard(): boolean {
    return this.onCard?.version === this.version;
  }

  /** Frees the picture here and, with the next frame, on the graphics card. */
  destroy(): void {
    this.destroyed = true;
    this.dropPixels();
    this.version++;
  }

  /** Frees the pixels here, at once; the card keeps its own. */
  dropPixels(): void {
    const { picture } = this;
    if (picture && 'close' in picture) picture.close();
    this.picture = null;
  }

  revive(picture: Picture): void {
    this.destroyed = false;
    this.picture = picture;
    this.measure();
    this.version++;
    changes.count++;
    TextureSource.onPixels(this);
  }

  private measure(): void {
    if (this.picture) this.pixels = this.picture.width * this.picture.height;
  }
}

/** What is drawn: a cut of a source. A trimmed frame keeps its full size and the offset of what is left. */
export class Texture {
  /** Finds a loaded texture by its address. The loader takes this place. */
  static find: (url: string) => Texture | null = () => null;

  private cutAway = false;

  constructor(
    readonly source: TextureSource,
    readonly url: string,
    /** The cut, in pixels of the source. */
    readonly x = 0,
    readonly y = 0,
    readonly width = source.width,
    readonly height = source.height,
    readonly offsetX = 0,
    readonly offsetY = 0,
    readonly sourceWidth = width,
    readonly sourceHeight = height,
  ) {}

  /** Without pixels. Where the loader brought them, drawing the texture brings them back. */
  get destroyed(): boolean {
    return this.cutAway || this.source.destroyed;
  }

  /** A part of the picture, given in its full size. */
  cut(x: number, y: number, width: number, height: number): Texture {
    const { offsetX, offsetY } = this;
    const left = clamp(x, offsetX, offsetX + this.width);
    const top = clamp(y, offsetY, offsetY + this.height);
    return new Texture(
      this.source,
      this.url,
      this.x + left - offsetX,
      this.y + top - offsetY,
      clamp(x + width, offsetX, offsetX + this.width) - left,
      clamp(y + height, offsetY, offsetY + this.height) - top,
      left - x,
      top - y,
      width,
      height,
    );
  }

  /** Its place in the source was given to another. */
  destroy(): void {
    this.cutAway = true;
  }
}

const clamp = (value: number, min: number, max: number) => Math.max(min, Math.min(max, value));
