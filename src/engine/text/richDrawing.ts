import type { Graphics } from '../display/Graphics';
import { drawPicture } from '../loader/drawPicture';
import { Texture } from '../texture/Texture';
import { BASELINE, Font } from './Font';
import { splitCharacters } from './lineBreak';
import { type InlineImage, parseMarkup, type RichRun } from './markup';
import { type InlineSize, RichLayout, type RichPart } from './richLayout';
import { measureTextWidth } from './TextBlock';
import type { TextStyle } from './TextStyle';

/** How far below its top a link is underlined, as a share of its size. */
const UNDERLINE = BASELINE + 0.12;

/** What all parts of a rich text have in common. */
export type RichInk = Pick<TextStyle, 'font' | 'stroke' | 'strokeWidth'>;

/** Writes the first characters of a part, with the part's top left corner at the given point. */
export function drawRichPart(g: Graphics, part: RichPart, x: number, y: number, ink: RichInk, count: number): void {
  const { run, width, height } = part;
  if (count <= 0) return;
  if (run.type === 'image') drawImage(g, run.image, x, y, width, height);
  if (run.type !== 'text') return;
  const { size, color, bold, link } = run.format;
  const style: TextStyle = { ...ink, size, color, bold };
  let end = x + width;
  if (count === part.count) g.fillText(part.text, x, y, style);
  else {
    // While a line is being written its characters stand alone, or each step would draw the whole beginning anew.
    end = x;
    for (const char of splitCharacters(part.text).slice(0, count)) {
      g.fillText(char, end, y, style);
      end += measureTextWidth(char, size, ink.font, bold);
    }
  }
  if (link) g.drawRect(x, y + size * UNDERLINE, end - x, Math.max(1, size / 14), color);
}

function drawImage(g: Graphics, image: InlineImage, x: number, y: number, width: number, height: number): void {
  const { src, atlas, left = 0, right = 0, top = 0, bottom = 0, dx = 0, dy = 0, grid } = image;
  drawPicture(g, src, x + left + dx, y + top + dy, width - left - right, height - top - bottom, { grid }, atlas);
}

/** The room of a picture in its line. One without a size has none until it is loaded. */
export function imageSize(image: InlineImage): InlineSize {
  const { src, width, left = 0, right = 0, top = 0, bottom = 0 } = image;
  const texture = Texture.find(src);
  const fills = width === '100%';
  return {
    width: fills ? 0 : (width ?? texture?.sourceWidth ?? 0) + left + right,
    height: (image.height ?? texture?.sourceHeight ?? 0) + top + bottom,
    fills,
  };
}

/** Nearly all texts are measured first and then drawn. Pictures may get another size meanwhile, when they have come. */
let last: { key: string; generation: number; layout: RichLayout } | null = null;

function layoutMarkup(markup: string, style: TextStyle): RichLayout {
  const { font, size, color, bold = false, align = 'left', leading = 0, width = 0, wordWrap = false } = style;
  const key = [font, size, color, bold, align, leading, width, wordWrap, markup].join();
  if (last?.key === key && last.generation === Font.generation) return last.layout;
  const runs = parseMarkup(markup, { color, size, bold, link: null });
  const sizeOf = (run: RichRun) => (run.type === 'image' ? imageSize(run.image) : { width: 0, height: 0 });
  const layout = new RichLayout(runs, { font, align, leading, width, wordWrap }, sizeOf);
  const isFinal = runs.every((run) => run.type !== 'image' || (run.image.width && run.image.height));
  last = isFinal ? { key, generation: Font.generation, layout } : null;
  return layout;
}

/**
 * Writes markup straight into a drawing, with x and y as in `fillText`. Gives the size of the text. Links only look like
 * links here, and buttons are left out: they need a `RichText`.
 */
export function drawRichText(
  g: Graphics,
  markup: string,
  x: number,
  y: number,
  style: TextStyle,
): { width: number; height: number } {
  const layout = layoutMarkup(markup, style);
  const { align, valign } = style;
  const full = style.width || layout.width;
  if (align === 'center') x -= full / 2;
  else if (align === 'right') x -= full;
  if (valign === 'middle') y -= layout.height / 2;
  else if (valign === 'bottom') y -= layout.height;
  const { font, stroke, strokeWidth } = style;
  for (const part of layout.parts)
    drawRichPart(g, part, x + part.x, y + part.y, { font, stroke, strokeWidth }, part.count);
  return { width: layout.width, height: layout.height };
}

/** The size that `drawRichText` gives. */
export function measureRichText(markup: string, style: TextStyle): { width: number; height: number } {
  const { width, height } = layoutMarkup(markup, style);
  return { width, height };
}
