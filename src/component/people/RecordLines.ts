import { TextureUtil } from '@/component/layout/TextureUtil';
import { onDark, onPaper } from '@/component/layout/tokens';
import { Ease, Panel, Rect, Sprite, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { drawLine, type RichLine } from '../list/lines';

const LINE = 32;
const PADDING = { x: 20, y: 10 };
const SLIDE_MS = 200;

export interface RecordLinesOptions {
  /** Stands there while there is no record. */
  empty: string;
  width?: number;
  count?: number;
  /** More than are seen at once: the older ones are there to scroll to. */
  kept?: number;
  /** On a veil; else in a well, for paper. */
  dark?: boolean;
}

/** What happened last, in lines: the newest below. It claims nothing until it has its data. */
export class RecordLines extends View {
  private readonly options: Required<RecordLinesOptions>;
  private readonly window: Sprite;
  /** The oldest first. */
  private lines: Sprite[] = [];

  constructor(options: RecordLinesOptions) {
    super();
    const { count = 3, kept = count } = options;
    this.options = { width: 624, dark: true, ...options, count, kept };
    const { width, dark } = this.options;
    this.window = this.addChild(kept > count ? new Panel() : new Sprite()).pos(PADDING.x, PADDING.y);
    this.size(width, count * LINE + 2 * PADDING.y);
    TextureUtil.drawSkin(this.graphics, dark ? 'veil' : 'well', 0, 0, width, this.height);
    const [seen, tall] = [width - 2 * PADDING.x, count * LINE];
    if (this.window instanceof Panel) this.window.size(seen, tall).vScrollBarSkin = '';
    else this.window.scrollRect = new Rect(0, 0, seen, tall);
  }

  /** The oldest first. The last of them stand at once. */
  setData(records: readonly RichLine[]): void {
    for (const line of [...this.window.children]) line.destroy();
    this.lines = records.slice(-this.options.kept).map((record) => this.createLine(record));
    for (const [i, line] of this.lines.entries()) line.y = this.placeOf(i);
    if (this.window instanceof Panel) this.window.scrollTo(0, this.lines.length * LINE);
    this.drawEmpty();
  }

  /** Slides a line in from below, and the oldest out when there are too many. */
  add(record: RichLine): void {
    const { lines, window } = this;
    const { count } = this.options;
    const ms = SpeedUtil.transformTime(SLIDE_MS);
    if (window instanceof Panel) {
      this.stack(window, record, ms);
      return;
    }
    lines.push(Object.assign(this.createLine(record), { y: count * LINE, alpha: 0 }));
    const oldest = lines.length > count ? lines.shift() : null;
    if (oldest) Tween.to(oldest, { y: -LINE, alpha: 0 }, ms, Ease.sineOut, () => oldest.destroy(), 0, true);
    for (const [i, line] of lines.entries())
      Tween.to(line, { y: this.placeOf(i), alpha: 1 }, ms, Ease.sineOut, null, 0, true);
    this.drawEmpty();
  }

  /** Puts a line below all others, and scrolls down to it. */
  private stack(panel: Panel, record: RichLine, ms: number): void {
    const { lines } = this;
    const { kept } = this.options;
    lines.push(this.createLine(record));
    if (lines.length > kept) {
      lines.shift()?.destroy();
      panel.scrollTo(0, (panel.vScrollBar?.value ?? 0) - LINE);
    }
    for (const [i, line] of lines.entries()) line.y = this.placeOf(i);
    this.drawEmpty();
    panel.refresh();
    panel.vScrollBar?.tweenTo(panel.vScrollBar.max, ms);
  }

  private placeOf(index: number): number {
    const { count, kept } = this.options;
    const free = count - this.lines.length;
    return ((kept > count ? Math.max(0, free) : free) + index) * LINE;
  }

  private createLine(record: RichLine): Sprite {
    const line = this.window.addChild(new Sprite());
    drawLine(line.graphics, record, 0, LINE / 2, { width: this.width - 2 * PADDING.x, dark: this.options.dark });
    return line;
  }

  private drawEmpty(): void {
    const { graphics } = this.window;
    const { empty, dark, count } = this.options;
    const style = {
      font: 'body',
      size: 22,
      color: (dark ? onDark : onPaper).soft,
      align: 'center',
      valign: 'middle',
    } as const;
    graphics.clear();
    if (!this.lines.length) graphics.fillText(empty, this.width / 2 - PADDING.x, (count * LINE) / 2, style);
  }
}
