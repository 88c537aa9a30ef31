import type { Image } from '@/engine';
import { node, type Props, type Tree } from './node';
import { type SkinName, skinGrid, skins, skinUrl } from './skins';

/** Place and size of a shape. */
interface Place {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
}

/** Where the picture lies whose shape has the given place: shadows and lines reach beyond the shape. */
export function placeSkin(name: SkinName, place: Place): Place {
  const [top, right, bottom, left] = skins[name].bleed;
  const out: Place = {};
  const set = (key: keyof Place, more: number) => {
    const value = place[key];
    if (value !== undefined) out[key] = value + more;
  };
  set('x', -left);
  set('y', -top);
  set('width', left + right);
  set('height', top + bottom);
  set('left', -left);
  set('right', -right);
  set('top', -top);
  set('bottom', -bottom);
  set('centerX', (right - left) / 2);
  set('centerY', (bottom - top) / 2);
  return out;
}

/** Skin and place of a picture of the kit, for nodes of every type that has a skin. */
export function skinned<P extends Place>(name: SkinName, props: P): P & { skin: string; sizeGrid?: string } {
  const grid = skinGrid(name);
  return { ...props, ...placeSkin(name, props), skin: skinUrl(name), ...(grid && { sizeGrid: grid }) };
}

/** Any picture of the kit in its place. */
export const skin = <const Var extends string = never>(
  name: SkinName,
  props: Props<'Image', Var>,
): Tree<Record<Var, Image>> => node('Image', skinned(name, props));

/** Makes the function for one that many screens use. */
export const picture =
  (name: SkinName) =>
  <const Var extends string = never>(props: Props<'Image', Var>): Tree<Record<Var, Image>> =>
    skin(name, props);
