import { type DrawOptions, type Graphics, textureCmd } from '../display/Graphics';
import { Texture } from '../texture/Texture';
import { loader } from './Loader';

/**
 * Draws a picture by its address. One that is still on its way appears when it has come, in the same place among the
 * other drawings, unless the graphics were cleared meanwhile. `atlas`: the file that brings it, if its folder doesn't say.
 */
export function drawPicture(
  g: Graphics,
  url: string,
  x: number,
  y: number,
  w?: number,
  h?: number,
  opt?: DrawOptions,
  atlas = url,
): void {
  const drawn = g.drawTexture(url, x, y, w, h, opt);
  if (!url || Texture.find(url)) return;
  loader.load(atlas, () => {
    const texture = Texture.find(url);
    if (texture) g.replaceCmd(drawn, textureCmd(texture, x, y, w, h, opt));
  });
}
