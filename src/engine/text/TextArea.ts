/*
 * Scrolls a field by moving a clip rectangle over it: drawing measures the range, and the scroll
 * bar's "change" moves the rectangle.
 */
import { Rect } from '../geom/Rect';
import { ScrollBar } from '../ui/ScrollBar';
import { TextInput } from './TextInput';

/** Several lines that the player writes. What doesn't fit scrolls. */
export class TextArea extends TextInput {
  readonly hScrollBar = null;
  readonly vScrollBar = new ScrollBar(this, true);

  constructor() {
    super();
    this.multiline = true;
    this.vScrollBar.on('change', this, this.clip);
  }

  scrollTo(y: number): void {
    // A text set just now isn't drawn yet, so the bar would still have the old range.
    this.measureRange();
    this.vScrollBar.value = y;
  }

  override destroy(destroyChildren?: boolean): void {
    this.vScrollBar.letGo();
    super.destroy(destroyChildren);
  }

  protected override draw(): void {
    super.draw();
    this.measureRange();
    this.clip();
  }

  private measureRange(): void {
    const [top, , bottom] = this.paddings;
    // No range while the player writes: the page's field shows the text then.
    this.vScrollBar.max = this.focus ? 0 : Math.max(0, this.textHeight + top + bottom - this.height);
  }

  private clip(): void {
    this.scrollRect = new Rect(0, this.vScrollBar.position, this.width, this.height);
  }
}
