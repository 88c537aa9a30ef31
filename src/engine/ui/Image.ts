import { Handler } from '../event/Handler';
import { AssetsPool } from '../loader/AssetsPool';
import { loader } from '../loader/Loader';
import type { Texture } from '../texture/Texture';
import { View } from './View';

const pictures = new AssetsPool();

/** A picture by its address. It loads itself, has the picture's size unless one is set, and raises "loaded". */
export class Image extends View {
  /** The last picture stays until the next has come. For grounds, which would leave a hole in the screen. */
  keepsLast = false;
  private _skin = '';
  private _source: Texture | null = null;
  private _sizeGrid = '';

  constructor(skin = '') {
    super();
    this.skin = skin;
  }

  get skin(): string {
    return this._skin;
  }

  set skin(url: string) {
    if (url === this._skin) return;
    this._skin = url;
    if (url) pictures.putItem(url, this);
    const ready = url ? loader.getRes(url) : null;
    if (ready || !url || !this.keepsLast) this.show(ready);
    if (ready) this.event('loaded');
    else if (url) loader.load(url, Handler.create(this, this.onPicture, [url]));
  }

  /** The texture that shows. Setting one takes the place of the address. */
  get source(): Texture | null {
    return this._source;
  }

  set source(texture: Texture | null) {
    this._skin = texture?.url ?? '';
    this.show(texture);
  }

  /** "top,right,bottom,left[,1]": edges that keep their size when the picture is stretched; 1 repeats the middle. */
  get sizeGrid(): string {
    return this._sizeGrid;
  }

  set sizeGrid(grid: string) {
    this._sizeGrid = grid;
    this.draw();
  }

  override changeSize(): void {
    super.changeSize();
    this.draw();
  }

  protected override measureWidth(): number {
    return this._source?.sourceWidth ?? 0;
  }

  protected override measureHeight(): number {
    return this._source?.sourceHeight ?? 0;
  }

  private onPicture(url: string, texture: Texture | null): void {
    if (url !== this._skin) return;
    if (texture) this.show(texture);
    this.event('loaded');
  }

  private show(texture: Texture | null): void {
    if (texture === this._source) return;
    this._source = texture;
    this.draw();
    this.contentChanged();
  }

  private draw(): void {
    const { graphics, _source } = this;
    graphics.clear();
    if (_source) graphics.drawTexture(_source, 0, 0, this.width, this.height, { grid: this._sizeGrid });
  }
}
