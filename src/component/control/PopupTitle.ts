import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { drawPicture, Handler, loader, type Texture, View } from '@/engine';

const HEIGHT = skins.titleBoard.height;
const LEAST = 260;
const PADDING = 54;
/** How far the board stands over the popup's edge. */
const LIFT = 32;

/** A title picture on its lacquer board, which hangs over the upper edge of a popup. */
export class PopupTitle extends View {
  private url = '';
  private isMiddle = false;

  /** In the middle of the popup, whatever its width. */
  get middle(): boolean {
    return this.isMiddle;
  }

  set middle(on: boolean) {
    this.isMiddle = on;
    this.centerX = on ? 0 : Number.NaN;
    this.top = on ? -LIFT : Number.NaN;
  }

  setUrl(url: string): void {
    this.url = url;
    const texture = loader.findTexture(url);
    if (texture) this.draw(texture);
    else loader.load(url, Handler.create(this, this.onPicture, [url]));
  }

  private onPicture(url: string, texture: Texture | null): void {
    if (url === this.url && texture) this.draw(texture);
  }

  private draw(texture: Texture): void {
    const { graphics } = this;
    const { sourceWidth, sourceHeight } = texture;
    const width = Math.max(LEAST, sourceWidth + 2 * PADDING);
    const [, , bottom] = skins.titleBoard.bleed;
    graphics.clear();
    drawPicture(graphics, skinUrl('titleBoard'), 0, 0, width, HEIGHT, { grid: skinGrid('titleBoard') });
    graphics.drawTexture(texture, (width - sourceWidth) / 2, (HEIGHT - bottom - sourceHeight) / 2);
    this.size(width, HEIGHT);
  }
}
