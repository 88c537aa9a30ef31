import type { Box, Image } from '@/engine';
import { node, type Props, type Tree } from './node';
import { picture, skinned } from './picture';
import { skins, skinUrl } from './skins';

/** Sunk area in a panel, for lists and grids. */
export const well = picture('well');
/** Dark see-through ground for texts on a picture. */
export const veil = picture('veil');
/** Lacquer board for facts that belong to the picture behind it. */
export const board = picture('board');
/** Small lacquer plate for a name or a sum on the edge of a panel. */
export const plate = picture('plate');
/** Ground of one line in a list. */
export const row = picture('row');
/** The player's own line, or the one to act on. */
export const rowOwn = picture('rowOwn');
/** Lacquer strip for the titles of columns. */
export const rowHead = picture('rowHead');
/** Dark pill for a resource and its count. */
export const resourceBar = picture('resourceBar');
/** Round ground of a button that floats over a scene. */
export const featureRound = picture('featureRound');
/** Stands out over the upper right corner of what it marks. */
export const redDot = picture('redDot');

/** The empty frame of an item's cell; the view puts the cell over it. */
export function itemCell<const Var extends string = never>({
  size = 104,
  ...props
}: Omit<Props<'Box', Var>, 'width' | 'height'> & { size?: number }): Tree<Record<Var, Box>> {
  return node<'Box', Var, readonly Tree[]>('Box', { ...props, width: size, height: size } as Props<'Box', Var>, [
    node('Image', skinned('cellEmpty', { x: 0, y: 0, width: size, height: size })),
  ]);
}

/** Lower panels have no hills at their foot. */
const HILLS_FROM = 300;
/** From here on they grow no more. */
const HILLS_UP_TO = 700;
const RIM = 10;

/** A paper sheet with nails at its corners. One whose height follows the stage says by `ridge` that it is tall. */
export function panel<const Var extends string = never>({
  ridge,
  ...props
}: Props<'Image', Var> & { ridge?: boolean }): Tree<Record<Var, Image>> {
  const { height = ridge ? HILLS_UP_TO : HILLS_FROM + 1 } = props;
  const [, right, bottom, left] = skins.panel.bleed;
  const hills = node('Image', {
    skin: skinUrl('ridge'),
    left: left + RIM,
    right: right + RIM,
    bottom: bottom + RIM,
    height: Math.min(height, HILLS_UP_TO) * 0.2,
  });
  return node('Image', skinned('panel', props), (ridge ?? height > HILLS_FROM) ? [hills] : []);
}
