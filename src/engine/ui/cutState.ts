import type { Texture } from '../texture/Texture';

const cuts = new WeakMap<Texture, Texture[]>();

/** One of several looks that lie below one another in a picture. */
export function cutState(picture: Texture, index: number, count: number): Texture {
  if (count < 2) return picture;
  let states = cuts.get(picture);
  if (states?.length !== count) {
    const height = picture.sourceHeight / count;
    states = Array.from({ length: count }, (_, i) => picture.cut(0, i * height, picture.sourceWidth, height));
    cuts.set(picture, states);
  }
  return states[index]!;
}
