import type { TextureSource } from '../texture/Texture';

/** From this alpha on a pixel counts as full. */
const FULL = 250;

const known = new WeakMap<TextureSource, Map<string, boolean>>();

/** Whether a cut of a picture is a plain box, so that as a mask it only crops. The outermost pixels may be smoothed. */
export function isSolid(source: TextureSource, from: number, to: number): boolean {
  const key = `${from} ${to}`;
  let cuts = known.get(source);
  if (!cuts) {
    cuts = new Map();
    known.set(source, cuts);
  }
  const before = cuts.get(key);
  if (before !== undefined) return before;
  const { picture } = source;
  // What only the card can see may have any shape.
  if (!picture) return !source.restore;
  const x = Math.round(((from & 0xffff) / 0xffff) * picture.width) + 1;
  const y = Math.round(((from >>> 16) / 0xffff) * picture.height) + 1;
  const width = Math.round(((to & 0xffff) / 0xffff) * picture.width) - 1 - x;
  const height = Math.round(((to >>> 16) / 0xffff) * picture.height) - 1 - y;
  const solid = width <= 0 || height <= 0 || isFull(picture, x, y, width, height);
  cuts.set(key, solid);
  return solid;
}

function isFull(picture: CanvasImageSource, x: number, y: number, width: number, height: number): boolean {
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const pen = canvas.getContext('2d', { willReadFrequently: true })!;
  pen.drawImage(picture, x, y, width, height, 0, 0, width, height);
  const { data } = pen.getImageData(0, 0, width, height);
  for (let i = 3; i < data.length; i += 4) if (data[i]! < FULL) return false;
  return true;
}
