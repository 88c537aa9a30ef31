import type { Box, Label } from '@/engine';
import { emptyPicture } from './emptyPicture';
import { node, type Props, type Tree } from './node';
import { skins, skinUrl } from './skins';
import { fontSize, onPaper, paper } from './tokens';

/** Plain text. With a height it stands in the middle of it. */
export const label = <const Var extends string = never>(props: Props<'Label', Var>): Tree<Record<Var, Label>> =>
  node('Label', { font: 'body', fontSize: fontSize.body, color: onPaper.text, valign: 'middle', ...props });

/** Names, titles and all else that is set in the black serif. */
export const title = <const Var extends string = never>(props: Props<'Label', Var>): Tree<Record<Var, Label>> =>
  label({ font: 'title', fontSize: 26, ...props });

/** A title between two red strokes, in the middle of the given width. */
export function heading<const Var extends string = never>({
  text = '',
  fontSize: size = 26,
  color = onPaper.text,
  var: name,
  ...place
}: Props<'Label', Var>): Tree<Record<Var, Label>> {
  const half = (text.length * size) / 2 + 8;
  const stroke = (side: 1 | -1) =>
    node('Image', {
      skin: skinUrl('headingStroke'),
      scaleX: side,
      centerX: side * (half + skins.headingStroke.width / 2),
      centerY: 0,
    });
  return node('Box', { height: size * 1.2, ...place }, [
    title({ var: name, text, fontSize: size, color, centerX: 0, centerY: 0 }),
    stroke(1),
    stroke(-1),
  ]);
}

/** The seal of a module: one character pressed on the page. */
export function sealMark<const Var extends string = never>({
  text,
  size = 40,
  ...place
}: Omit<Props<'Box', Var>, 'width' | 'height'> & { text: string; size?: number }): Tree<Record<Var, Box>> {
  // The drawn seal has room for its askew corners.
  const outer = (size * skins.sealMark.width) / 40;
  const glyph = { fontSize: Math.round(size * 0.56), color: paper[50], rotation: -3, anchorX: 0.5, anchorY: 0.5 };
  return node<'Box', Var, readonly Tree[]>('Box', { ...place, width: size, height: size } as Props<'Box', Var>, [
    node('Image', { skin: skinUrl('sealMark'), width: outer, height: outer, centerX: 0, centerY: 0 }),
    title({ text, ...glyph, x: size / 2, y: size / 2 }),
  ]);
}

/**
 * Stands in place of a list that has nothing in it, once the view knows that and shows it. One that writes its text later does it
 * with `dressNote`.
 */
export const emptyNote = ({ text, ...place }: Omit<Props<'Box', never>, 'var'> & { text: string }) =>
  node('Box', { var: 'nothingView', width: 360, height: 250, visible: false, mouseEnabled: false, ...place }, [
    node('Image', { var: 'nothingPicture', skin: text && emptyPicture(text), x: 0, y: 0, width: 360, height: 200 }),
    title({ var: 'nothingLabel', text, color: onPaper.soft, centerX: 0, y: 206, height: 40 }),
  ]);
