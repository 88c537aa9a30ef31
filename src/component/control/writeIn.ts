import { fontSize, ink, onDark, onPaper } from '@/component/layout/tokens';
import { drawRichText, measureRichText, type Sprite, type TextStyle } from '@/engine';
import { TextUtil } from '@/utils/TextUtil';
import { dialogText } from '../dialog/dialogText';

const MOST_EVEN = 3;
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
  const least = writing.wraps ? size : fontSize.tiny;
  if (fitting < size) style.size = Math.max(least, fitting);
  if (fitting < least) Object.assign(style, { width: evenWidth(markup, style, width), wordWrap: true, leading: -2 });
  drawRichText(box.graphics, markup, { left: 0, center: width / 2, right: width }[align], height / 2, style);
}
