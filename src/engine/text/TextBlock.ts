import { BASELINE, Font, LINE_HEIGHT } from './Font';
import { breakLines, splitCharacters } from './lineBreak';
import type { TextStyle } from './TextStyle';

export interface TextLine {
  text: string;
  /** Left end and baseline, from the top left corner of the text's box. */
  x: number;
  y: number;
}

/** A text laid out by its style. Nothing is drawn for it, so it costs little and needs no page. */
export class TextBlock {
  width = 0;
  height = 0;
  private texts: string[] | null = null;

  constructor(
    readonly text: string,
    readonly style: Readonly<TextStyle>,
  ) {
    this.layout();
  }

  get lines(): TextLine[] {
    const { size, leading = 0 } = this.style;
    const font = Font.get(this.style.font, this.style.bold);
    const share = this.alignShare;
    return (this.texts ?? [this.text]).map((text, i) => ({
      text,
      x: share && (this.width - font.width(text) * size) * share,
      y: i * (size * LINE_HEIGHT + leading) + size * BASELINE,
    }));
  }

  /** How much of a line's free room lies on its left. */
  protected get alignShare(): number {
    const { align } = this.style;
    return align === 'center' ? 0.5 : align === 'right' ? 1 : 0;
  }

  protected layout(): void {
    const { text, style } = this;
    const { size, leading = 0, width, wordWrap } = style;
    const font = Font.get(style.font, style.bold);
    this.width = font.width(text) * size;
    this.height = size * LINE_HEIGHT;
    const wraps = wordWrap && width && this.width > width;
    this.texts = null;
    // Nearly all texts have one line.
    if (!wraps && !text.includes('\n')) return;
    this.texts = wraps ? wrapText(text, font, size, width) : text.split('\n');
    this.width = Math.max(...this.texts.map((line) => font.width(line) * size));
    this.height += (this.texts.length - 1) * (this.height + leading);
  }
}

/** The lines of a text in a column of the given width. */
export function wrapText(text: string, font: Font, size: number, width: number): string[] {
  if (font.width(text) * size <= width && !text.includes('\n')) return [text];
  const glyphs = splitCharacters(text).map((char) => ({
    char,
    width: char === '\n' ? 0 : font.width(char) * size,
  }));
  let start = 0;
  return breakLines(glyphs, width).map((end) => {
    let line = '';
    for (let i = start; i < end; i++) line += glyphs[i].char;
    start = end;
    return line.trimEnd();
  });
}

/** The size that a text without wrapping takes when it is drawn. */
export function measureText(
  text: string,
  size: number,
  font?: string,
  bold?: boolean,
): { width: number; height: number } {
  return { width: measureTextWidth(text, size, font, bold), height: measureTextHeight(text, size) };
}

export function measureTextWidth(text: string, size: number, font?: string, bold?: boolean): number {
  const face = Font.get(font, bold);
  if (!text.includes('\n')) return face.width(text) * size;
  return Math.max(...text.split('\n').map((line) => face.width(line) * size));
}

export function measureTextHeight(text: string, size: number, leading = 0): number {
  const lines = text.split('\n').length;
  return lines * (size * LINE_HEIGHT + leading) - leading;
}
