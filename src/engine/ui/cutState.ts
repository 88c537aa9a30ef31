import { Texture } from '../texture/Texture';

const cuts = new WeakMap<Texture, Texture[]>();

/** One of several looks that lie below one another in a picture. */
export function cutState(picture: Texture, index: number, count: number): Texture {
  if (count < 2) return picture;
  let states = cuts.get(picture);
  if (states?.length !== count) {
    const { source, url, x, y, width } = picture;
    const height = picture.height / count;
    states = Array.from({ length: count }, (_, i) => new Texture(source, url, x, y + i * height, width, height));
    cuts.set(picture, states);
  }
  return states[index]!;
}
