import { drawLoaded, type Graphics, Texture } from '@/engine';

/** Draws a picture in its own size around a point, as soon as it is here. */
export function drawCentred(graphics: Graphics, url: string, x = 0, y = 0): void {
  drawLoaded(graphics, [url], () => {
    const { sourceWidth, sourceHeight } = Texture.find(url)!;
    graphics.drawTexture(url, x - sourceWidth / 2, y - sourceHeight / 2);
  });
}
