export type Picture = HTMLImageElement | HTMLCanvasElement | OffscreenCanvas | ImageBitmap;

/** A picture that the graphics card holds once, however many textures are cut from it. */
export class TextureSource {
  /** Raised when the picture's pixels change, so that the renderer sends them again. */
  version = 0;
  destroyed = false;

  constructor(
    public picture: Picture | null,
    readonly width: number,
    readonly height: number,
  ) {}

  /** Frees the picture here and, with the next frame, on the graphics card. */
  destroy(): void {
    this.destroyed = true;
    this.picture = null;
    this.version++;
  }
}

/** What is drawn: a cut of a source. A trimmed frame keeps its full size and the offset of what is left. */
export class Texture {
  /** Finds a loaded texture by its address. The loader takes this place. */
  static find: (url: string) => Texture | null = () => null;

  destroyed = false;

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

  /** A cut shares its source, so only the loader, who knows all cuts, frees the source. */
  destroy(): void {
    this.destroyed = true;
  }
}
