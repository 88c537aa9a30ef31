import { onDark } from '@/component/layout/tokens';
import { measureTextWidth, type RichText, type Sprite } from '@/engine';
import { BaseTooltip } from './BaseTooltip';

const WIDTH = 440;
const MARGIN = 22;
const GAP = 16;
const KIND_SIZE = { most: 20, least: 17 };

export interface Card {
  name: string;
  /** Colour of the name. */
  color: string;
  /** What kind of thing it is, below the name. */
  kind: string;
  /** All else, as a tagged text. */
  text: string;
}

/** Tells of one thing: its picture with its name beside it, and a text below. */
export abstract class CardTooltip extends BaseTooltip {
  /** The picture at the left. */
  protected abstract readonly cell: Sprite;
  private text: RichText | null = null;

  protected drawCard({ name, color, kind, text }: Card): void {
    const cell = this.addChild(this.cell).pos(MARGIN, MARGIN);
    const width = this.fixWidth || WIDTH;
    const x = MARGIN + cell.width + GAP;
    const { graphics } = this.content;
    graphics.fillText(name, x, MARGIN + 4, { font: 'title', size: 28, color });
    const fitting = Math.floor((width - x - MARGIN) / measureTextWidth(kind || ' ', 1, 'body'));
    const size = Math.max(KIND_SIZE.least, Math.min(KIND_SIZE.most, fitting));
    graphics.fillText(kind, x, MARGIN + 50, { font: 'body', size, color: onDark.soft });
    const top = MARGIN + cell.height + GAP;
    this.text = this.createHtmlText(this.text, MARGIN, top, width - 2 * MARGIN, text);
    const foot = text ? top + Math.ceil(this.text.contextHeight) : top - GAP;
    this.size(width, foot + MARGIN);
  }
}
