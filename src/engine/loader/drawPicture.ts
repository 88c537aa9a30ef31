import type { DrawCmd } from '../display/DrawCmd';
import type { DrawOptions, Graphics } from '../display/Graphics';
import { Handler } from '../event/Handler';
import { Texture } from '../texture/Texture';
import { loader } from './Loader';

/** Waits for the pictures of a drawing, in its place. */
export class Drawing {
  constructor(
    readonly graphics: Graphics,
    readonly place: DrawCmd,
  ) {}

  get destroyed(): boolean {
    return !this.graphics.cmds.includes(this.place);
  }
}

/**
 * Draws what needs pictures. While some are still on their way it waits, and then appears in the same place among the other
 * drawings, unless the graphics were cleared meanwhile. `atlas`: the file that brings them, if their folder doesn't say.
 * `meanwhile` draws what stands there until then.
 */
export function drawLoaded(
  g: Graphics,
  urls: string[],
  draw: () => void,
  atlas?: string,
  meanwhile = () => g.drawRect(0, 0, 0, 0, null),
): void {
  const isHere = () => urls.every((url) => Texture.find(url));
  if (isHere()) {
    draw();
    return;
  }
  const place = meanwhile();
  const onPictures = () => isHere() && g.replaceCmd(place, draw);
  loader.load(atlas ? [atlas] : urls, Handler.create(new Drawing(g, place), onPictures));
}

/** Draws a picture by its address as soon as it is here. */
export function drawPicture(
  g: Graphics,
  url: string,
  x: number,
  y: number,
  w?: number,
  h?: number,
  opt?: DrawOptions,
  atlas?: string,
): void {
  if (url) drawLoaded(g, [url], () => g.drawTexture(url, x, y, w, h, opt), atlas);
}
