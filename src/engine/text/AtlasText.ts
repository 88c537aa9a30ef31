import { parseColor } from '../display/color';
import { type DrawnText, type TextQuad, textSource } from '../display/DrawnText';
import { Font } from './Font';
import { splitCharacters } from './lineBreak';
import { type AtlasPiece, type Ink, textAtlas } from './TextAtlas';
import { TextBlock } from './TextBlock';
import { rimWidth } from './TextStyle';
import { titleFont } from './titleFont';

/** Longer lines are drawn in pieces, in stage units: short ones leave fewer gaps in a page. */
const LONGEST_PIECE = 420;

const WHITE = 0xffffff;
const NOTHING: never[] = [];

/**
 * A text as `Graphics` places it: a quad for a line, and one or two for each character of a number. Those are white
 * shapes that all numbers share, whatever their colour, so that a count-down draws nothing new.
 */
export class AtlasText extends TextBlock implements DrawnText {
  private quads: TextQuad[] = NOTHING;
  private pieces: AtlasPiece[] = NOTHING;
  private drawnIn = -1;
  /** The width by which the text was put into its place. */
  private readonly placedWidth = this.width;

  show(): readonly TextQuad[] {
    if (textAtlas.keep(this.pieces) && this.drawnIn === textAtlas.generation) return this.quads;
    if (textAtlas.hasTime && !this.awaitsLetters()) this.draw();
    else this.quads = NOTHING;
    return this.quads;
  }

  /** What has shown already keeps the letters that stand in for those to come. */
  awaitsLetters(patience?: number): boolean {
    const { font, bold } = this.style;
    return Font.get(font, bold) === Font.title && titleFont.awaits(this.text, patience) && this.drawnIn < 0;
  }

  private draw(): void {
    // The letters may be wider than those of the font that stood in until now.
    if (this.drawnIn >= 0 && this.drawnIn !== textAtlas.generation) this.layout();
    this.drawnIn = textAtlas.generation;
    this.quads = [];
    this.pieces = [];
    const { style } = this;
    const font = Font.get(style.font, style.bold);
    const rim = rimWidth(style);
    const ink: Ink = { font, size: style.size, fill: style.color, rim: rim ? style.stroke! : null, rimWidth: rim };
    const moved = (this.placedWidth - this.width) * this.alignShare;
    for (const line of this.lines) {
      const { text, y } = line;
      const x = line.x + moved;
      const parts = Font.split(text);
      // All rims lie below all letters, or a digit's rim would cut into its neighbour.
      if (ink.rim) this.drawNumbers(parts, x, y, { ...ink, fill: null, rim: '#fff' }, parseColor(ink.rim));
      this.drawNumbers(parts, x, y, { ...ink, fill: '#fff', rim: null, rimWidth: 0 }, parseColor(style.color));
      this.drawWords(parts, x, y, ink);
    }
  }

  private drawNumbers(parts: string[], x: number, y: number, ink: Ink, tint: number): void {
    for (const part of parts) {
      if (Font.isShared(part)) this.add(part, x, y, ink, tint);
      x += ink.font.width(part) * ink.size;
    }
  }

  private drawWords(parts: string[], x: number, y: number, ink: Ink): void {
    const { font, size } = ink;
    for (const part of parts) {
      const width = font.width(part) * size;
      if (!Font.isShared(part) && part.trim()) {
        if (width <= LONGEST_PIECE) this.add(part, x, y, ink, WHITE);
        else this.drawCut(part, x, y, ink);
      }
      x += width;
    }
  }

  private drawCut(text: string, x: number, y: number, ink: Ink): void {
    let piece = '';
    let width = 0;
    for (const char of splitCharacters(text)) {
      const own = ink.font.width(char) * ink.size;
      if (piece && width + own > LONGEST_PIECE) {
        this.add(piece, x, y, ink, WHITE);
        x += width;
        piece = '';
        width = 0;
      }
      piece += char;
      width += own;
    }
    this.add(piece, x, y, ink, WHITE);
  }

  private add(text: string, x: number, y: number, ink: Ink, tint: number): void {
    const piece = textAtlas.get(text, ink);
    const { texture, scale, originX, originY } = piece;
    // On whole pixels letters stay as sharp as they were drawn.
    this.quads.push({
      texture,
      x: (Math.round(x * scale) - originX) / scale,
      y: (Math.round(y * scale) - originY) / scale,
      width: texture.width / scale,
      height: texture.height / scale,
      tint,
    });
    this.pieces.push(piece);
  }
}

textSource.get = (text, style) => new AtlasText(text, style);
