import { Rect } from '../geom/Rect';
import { parseSides, type Sides } from '../ui/sides';
import { View } from '../ui/View';
import { TextBlock } from './TextBlock';
import type { TextStyle } from './TextStyle';

/** What a layout sets on a label. */
export interface TextLook {
  text: string;
  font: string;
  fontSize: number;
  color: string;
  bold: boolean;
  /** Width of the rim. */
  stroke: number;
  strokeColor: string;
  align: 'left' | 'center' | 'right';
  valign: 'top' | 'middle' | 'bottom';
  /** Space between two lines, beyond the lines' own height. */
  leading: number;
  wordWrap: boolean;
  /** "top,right,bottom,left": space between the text and the label's edges. */
  padding: string;
  /** What becomes of text that is larger than the label's set size. */
  overflow: 'visible' | 'hidden';
}

/** How any text looks on which nothing was set. */
export const PLAIN_TEXT: Omit<TextLook, 'text' | 'padding' | 'overflow'> = {
  font: 'body',
  fontSize: 22,
  color: '#000000',
  bold: false,
  stroke: 0,
  strokeColor: '#000000',
  align: 'left',
  valign: 'top',
  leading: 0,
  wordWrap: false,
};
const PLAIN: TextLook = { ...PLAIN_TEXT, text: '', padding: '', overflow: 'visible' };

/** Text of one look. It is as large as its text, or aligned in the size that it was given. */
export class Label extends View {
  protected readonly look: TextLook = { ...PLAIN };
  private block: TextBlock | null = null;

  constructor(text = '') {
    super();
    this.look.text = text;
    if (text) this.invalidate();
  }

  get textWidth(): number {
    return this.getBlock().width;
  }

  get textHeight(): number {
    return this.getBlock().height;
  }

  /** What is written, as opposed to what was set: inputs show a prompt or dots. */
  protected get shownText(): string {
    return this.look.text;
  }

  protected get shownColor(): string {
    return this.look.color;
  }

  /** Draws the label anew before the next picture. */
  protected invalidate(): void {
    this.block = null;
    this.callLater(this, this.draw);
    this.contentChanged();
  }

  override changeSize(): void {
    super.changeSize();
    this.invalidate();
  }

  /** Also before it is drawn: a panel around it must know how far it scrolls. */
  protected override drawnBounds(to: Rect): Rect {
    return to.setTo(0, 0, this.width, this.height);
  }

  protected override measureWidth(): number {
    const [, right, , left] = this.paddings;
    return this.textWidth + left + right;
  }

  protected override measureHeight(): number {
    const [top, , bottom] = this.paddings;
    return this.textHeight + top + bottom;
  }

  protected get paddings(): Sides {
    return parseSides(this.look.padding);
  }

  private get textStyle(): TextStyle {
    const { font, fontSize: size, bold, stroke, strokeColor, align, valign, leading, wordWrap } = this.look;
    const [, right, , left] = this.paddings;
    return {
      font,
      size,
      color: this.shownColor,
      bold,
      stroke: stroke ? strokeColor : null,
      strokeWidth: stroke,
      align,
      valign,
      leading,
      wordWrap,
      width: this.hasWidth ? this.width - left - right : 0,
    };
  }

  private getBlock(): TextBlock {
    this.block ??= new TextBlock(this.shownText, this.textStyle);
    return this.block;
  }

  protected draw(): void {
    const { align, valign, overflow } = this.look;
    const [top, right, bottom, left] = this.paddings;
    const { width, height } = this;
    const x = align === 'center' ? (left + width - right) / 2 : align === 'right' ? width - right : left;
    const y = valign === 'middle' ? (top + height - bottom) / 2 : valign === 'bottom' ? height - bottom : top;
    this.graphics.clear();
    if (this.shownText) this.graphics.fillText(this.shownText, x, y, this.textStyle);
    this.scrollRect = overflow === 'hidden' ? new Rect(0, 0, width, height) : null;
  }
}

export interface Label extends TextLook {}

for (const name of Object.keys(PLAIN) as (keyof TextLook)[]) {
  Object.defineProperty(Label.prototype, name, {
    get(this: Label) {
      return this['look'][name];
    },
    set(this: Label, value: never) {
      if (this['look'][name] === value) return;
      this['look'][name] = value;
      this['invalidate']();
    },
  });
}
