import { fontSize, ink, onDark, onPaper } from '@/component/layout/tokens';
import { drawRichText, measureRichText, type Sprite, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { dialogText } from '../dialog/dialogText';

const MOST_EVEN = 3;
/** Between the lines, and between those that hardly have room. */
const LEADING = 4;
const TIGHT = -2;
/** Between lines of given length, as shares of the letters' size: the first that the box has room for. */
const SHARES = [0.25, 0.12];
const LINE_BREAK = /<br|\n/;

export interface Writing {
  size?: number;
  color?: string;
  align?: 'left' | 'center' | 'right';
  font?: 'body' | 'title';
  bold?: boolean;
  /** Keeps its size, and takes more lines instead. */
  wraps?: boolean;
  /** On a picture the letters get an ink rim. */
  on?: 'paper' | 'dark' | 'picture';
}

/** A few lines get about the same length, so that no single character is left for the last one. */
function evenWidth(markup: string, style: TextStyle, width: number): number {
  const all = measureRichText(markup, style).width;
  const lines = Math.ceil(all / width);
  if (lines > MOST_EVEN || LINE_BREAK.test(markup)) return width;
  return Math.min(width, all / lines + 1.5 * style.size);
}

/** Wraps the text in the largest letters, down to `least`, with which all its lines fit the height. */
function wrapped(markup: string, style: TextStyle, width: number, height: number, least: number): TextStyle {
  for (let size = style.size; size >= least; size--) {
    const wrap = {
      ...style,
      size,
      width: evenWidth(markup, { ...style, size }, width),
      wordWrap: true,
      leading: LEADING,
    };
    if (measureRichText(markup, wrap).height <= height) return wrap;
  }
  const smallest = { ...style, size: least };
  return { ...smallest, width: evenWidth(markup, smallest, width), wordWrap: true, leading: TIGHT };
}

function spaced(markup: string, style: TextStyle, height: number): TextStyle {
  if (!LINE_BREAK.test(markup)) return style;
  const looks = SHARES.map((share) => ({ ...style, leading: share * style.size }));
  return looks.find((look) => measureRichText(markup, look).height <= height) ?? style;
}

/** Writes a tagged text into a box, in place of what stood there. One that is too long gets smaller, and at last wraps. */
export function writeIn(box: Sprite, text: string | null | undefined, writing: Writing = {}): void {
  box.graphics.clear();
  if (!text) return;
  const { width, height } = box;
  const { on = 'paper', size = fontSize.body, align = 'left', font = 'body', bold } = writing;
  const color = writing.color ?? (on === 'paper' ? onPaper : onDark).text;
  const markup = on === 'paper' ? dialogText(text) : TextUtil.parse(text);
  const stroke = on === 'picture' ? ink[900] : null;
  const style: TextStyle = { font, size, color, bold, stroke, align, valign: 'middle' };
  const fitting = Math.floor((size * width) / measureRichText(markup, style).width);
  const least = writing.wraps ? size : Math.min(size, fontSize.tiny);
  const look =
    fitting < least
      ? wrapped(markup, style, width, height, least)
      : spaced(markup, { ...style, size: Math.min(size, fitting) }, height);
  drawRichText(box.graphics, markup, { left: 0, center: width / 2, right: width }[align], height / 2, look);
}
