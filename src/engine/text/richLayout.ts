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
    const size = run.type === 'text' ? null : this.sizeOf(run);
    const before = glyphs[glyphs.length - 1];
    const wasFilled = before?.run.type === 'image' && this.sizeOf(before.run).fills;
    // What fills a line shares it with nothing.
    if (before && before.char !== '\n' && (size?.fills || (wasFilled && !startsLine(run)))) {
      glyphs.push({ char: '\n', width: 0, run: before.run });
    }
    if (run.type !== 'text') {
      glyphs.push({ char: INLINE, width: size!.fills ? 0 : size!.width, run });
      return;
    }
    const { format } = run;
    const font = Font.get(this.box.font, format.bold);
    for (const char of splitCharacters(run.text)) {
      glyphs.push({ char, width: char === '\n' ? 0 : font.width(char) * format.size, run });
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
    // The end of a line takes no room, unless the line is empty: then it is as high as its text would be.
    const seen = parts.filter((part) => part.count);
    const sizes = (seen.length ? seen : parts).map((part) => part.run.format.size);
    const size = Math.max(...(sizes.length ? sizes : [this.lastSize(glyphs)]));
    const least = seen[0]?.fills ? 0 : size * LINE_HEIGHT;
    const height = Math.max(least, ...seen.map((part) => part.height));
    const baseline = this.height + (height - size * LINE_HEIGHT) / 2 + size * BASELINE;
    for (const part of seen) {
      if (part.run.type === 'text') part.y = baseline - part.run.format.size * BASELINE;
      else part.y = this.height + (height - part.height) / 2;
    }
    this.height += height;
    this.width = Math.max(this.width, x);
    this.parts.push(...seen);
    return { parts: seen, width: x };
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

const startsLine = (run: RichRun) => run.type === 'text' && run.text.startsWith('\n');
