/*
 * Draws a button whose picture is only the box and whose label stands beside it, so its natural
 * width is box, gap and label together.
 */
import { measureTextWidth } from '../text/TextBlock';
import { Button } from './Button';

const LABEL_GAP = 12;

/** A box to tick, with its label to the right. Raises "change". */
export class CheckBox extends Button {
  constructor(skin = '', label = '') {
    super(skin, label);
    this.toggle = true;
    this.labelAlign = 'left';
    this.labelFont = 'body';
  }

  protected override measureWidth(): number {
    const box = this.boxWidth;
    if (!this.label) return box;
    return box + LABEL_GAP + measureTextWidth(this.label, this.labelSize, this.labelFont, this.labelBold);
  }

  protected override draw(): void {
    const { boxWidth } = this;
    const boxHeight = super.measureHeight();
    this.face.graphics.clear();
    this.drawSkin(boxWidth, boxHeight);
    // Without a right end the label is never shrunk or cut. This counts on left alignment, since
    // the spare room is infinite.
    if (this.label) this.drawLabel(boxWidth + LABEL_GAP, Number.POSITIVE_INFINITY);
  }

  private get boxWidth(): number {
    return super.measureWidth();
  }
}
