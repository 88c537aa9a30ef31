import { BASELINE, Font, LINE_HEIGHT } from './Font';
import { breakLines, type Glyph, INLINE, splitCharacters } from './lineBreak';
import type { RichRun } from './markup';

export interface RichBox {
  font: string;
  /** Where lines wrap and within which they are aligned. 0: as wide as the widest line. */
  width: number;
  wordWrap: boolean;
  align: 'left' | 'center' | 'right';
  leading: number;
}

/** The room that a picture or a button takes in its line. `fills`: the whole width of the text, as separators do. */
export interface InlineSize {
  width: number;
  height: number;
  fills?: boolean;
}

/** What one line holds of one run. */
export interface RichPart {
  run: RichRun;
  text: string;
  x: number;
  y: number;
  width: number;
  height: number;
  /** How many characters stand before it; a picture or a button counts as one. */
  start: number;
  count: number;
  fills?: boolean;
}

interface RichGlyph extends Glyph {
  run: RichRun;
}

/** Places texts, pictures and buttons in lines. */
export class RichLayout {
  readonly parts: RichPart[] = [];
  width = 0;
  height = 0;
  /** Characters in all. */
  count = 0;

  constructor(
    runs: readonly RichRun[],
    private readonly box: RichBox,
    private readonly sizeOf: (run: RichRun) => InlineSize,
  ) {
    const glyphs: RichGlyph[] = [];
    for (const run of runs) this.addGlyphs(run, glyphs);
    const wrapsAt = box.wordWrap && box.width > 0 ? box.width : Number.POSITIVE_INFINITY;
    const lines: { parts: RichPart[]; width: number }[] = [];
    let start = 0;
    for (const end of breakLines(glyphs, wrapsAt)) {
      if (lines.length) this.height += box.leading;
      lines.push(this.addLine(glyphs, start, end));
      start = end;
    }
    for (const { parts, width } of lines) this.align(parts, width);
  }

  private addGlyphs(run: RichRun, glyphs: RichGlyph[]): void {
    if (run.type !== 'text') {
      const { width, fills } = this.sizeOf(run);
      glyphs.push({ char: INLINE, width: fills ? 0 : width, run });
      return;
    }
    const { size, bold } = run.format;
    const font = Font.get(this.box.font, bold);
    for (const char of splitCharacters(run.text)) {
      glyphs.push({ char, width: char === '\n' ? 0 : font.width(char) * size, run });
    }
  }

  private addLine(glyphs: RichGlyph[], start: number, end: number): { parts: RichPart[]; width: number } {
    const parts: RichPart[] = [];
    let x = 0;
    let at = start;
    while (at < end) {
      const { run } = glyphs[at];
      const first = at;
      let text = '';
      while (at < end && glyphs[at].run === run) text += glyphs[at++].char;
      const shown = at === end ? text.trimEnd() : text;
      const part = this.makePart(run, shown, at - first - (text.length - shown.length), x);
      x += part.width;
      parts.push(part);
    }
    // An empty line is as high as the text around it.
    const size = Math.max(...(parts.length ? parts.map((part) => part.run.format.size) : [this.lastSize(glyphs)]));
    const height = Math.max(size * LINE_HEIGHT, ...parts.map((part) => part.height));
    const baseline = this.height + (height - size * LINE_HEIGHT) / 2 + size * BASELINE;
    for (const part of parts) {
      if (part.run.type === 'text') part.y = baseline - part.run.format.size * BASELINE;
      else part.y = this.height + (height - part.height) / 2;
    }
    this.height += height;
    this.width = Math.max(this.width, x);
    this.parts.push(...parts.filter((part) => part.count));
    return { parts, width: x };
  }

  private makePart(run: RichRun, text: string, count: number, x: number): RichPart {
    const start = this.count;
    if (run.type !== 'text') {
      this.count++;
      const { width, height, fills } = this.sizeOf(run);
      return { run, text: '', x, y: 0, width: fills ? 0 : width, height, start, count: 1, fills };
    }
    this.count += count;
    const { size, bold } = run.format;
    const width = Font.get(this.box.font, bold).width(text) * size;
    return { run, text, x, y: 0, width, height: size * LINE_HEIGHT, start, count };
  }

  private align(parts: RichPart[], width: number): void {
    const { align } = this.box;
    const full = this.box.width || this.width;
    const shift = align === 'center' ? (full - width) / 2 : align === 'right' ? full - width : 0;
    for (const part of parts) {
      if (part.fills) part.width = full - part.x;
      else part.x += shift;
    }
  }

  private lastSize(glyphs: RichGlyph[]): number {
    return glyphs[glyphs.length - 1]?.run.format.size ?? 0;
  }
}
