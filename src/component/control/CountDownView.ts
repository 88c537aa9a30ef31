/*
 * Turns the time left until a stop time into text once a second and redraws only when that text
 * changes. `setData` stores everything, starts the timer and draws; `onSecond` then draws while
 * the view is seen, and at zero stops the timer and runs the callback. Time left is computed
 * afresh from `DateUtil.now()`, so late or skipped ticks add no error.
 */
import { type Callback, drawPicture, drawRichText, measureRichText, runCallback, type TextStyle, View } from '@/engine';
import { type ColorMap, TextUtil } from '@/media/TextUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

const SIZE = 22;
const HEIGHT = 40;
const PADDING = 24;
const GRID = '8,30,8,30';

export interface CountDownStyle {
  colorMap?: ColorMap;
  color?: string;
  fontSize?: number;
}

/** Tells how long something still lasts, second by second. Its middle is its own point, so that it keeps its place. */
export class CountDownView extends View {
  /** Of the text alone. */
  contentWidth = 0;
  private stopTime = 0;
  private pattern = '';
  private formatter: (ms: number) => string = GameResource.getFormatRemainTime;
  private end: Callback = null;
  private bg = '';
  private look: CountDownStyle = {};
  private padding = PADDING;
  private written = '';

  constructor() {
    super();
    this.anchorX = 0.5;
    this.anchorY = 0.5;
    // Ticks draw nothing while the view is unseen, so it catches up when it is displayed.
    this.on('display', this, this.draw);
  }

  /** `stopTime`: of the server. `pattern` has the time at "{0}". `end` runs once, when there is none left. */
  setData(
    stopTime: number,
    pattern: string,
    formatter: ((ms: number) => string) | null = null,
    end: Callback = null,
    bg: string | null = '',
    look: CountDownStyle | null = null,
    { hPadding = PADDING }: { hPadding?: number } = {},
  ): void {
    this.stopTime = stopTime;
    this.pattern = pattern;
    this.formatter = formatter ?? GameResource.getFormatRemainTime;
    this.end = end;
    this.bg = bg ?? '';
    this.look = look ?? {};
    this.padding = hPadding;
    // Forces a redraw even if the text stays the same, since the background or style may have
    // changed.
    this.written = '';
    this.timerLoop(1000, this, this.onSecond);
    this.draw();
  }

  private get rest(): number {
    return Math.max(0, this.stopTime - DateUtil.now());
  }

  private onSecond(): void {
    if (this.isSeen) this.draw();
    if (this.rest > 0) return;
    // The final text is written even when the view is unseen.
    this.draw();
    this.clearTimer(this, this.onSecond);
    const { end } = this;
    // Cleared before the call, so that a callback which calls `setData` keeps the new `end` it
    // sets.
    this.end = null;
    runCallback(end);
  }

  private draw(): void {
    if (!this.pattern) return;
    const text = GameResource.fill(this.pattern, this.formatter(this.rest));
    if (text === this.written) return;
    this.written = text;
    const { graphics, bg, look } = this;
    const colors = look.colorMap ?? TextUtil.colorDarkMap;
    const size = look.fontSize ?? SIZE;
    const style: TextStyle = { font: 'body', size, color: look.color ?? colors.c, align: 'center', valign: 'middle' };
    const markup = TextUtil.parse(text, null, colors);
    this.contentWidth = Math.ceil(measureRichText(markup, style).width);
    const width = this.contentWidth + (bg ? 2 * this.padding : 0);
    // At size 22 this gives 40 with a background (22 + 16 = 38 is less), and 29 without.
    const height = bg ? Math.max(HEIGHT, size + 16) : Math.ceil(size * 1.3);
    graphics.clear();
    if (bg) drawPicture(graphics, bg, 0, 0, width, height, { grid: GRID });
    drawRichText(graphics, markup, width / 2, height / 2, style);
    this.size(width, height);
  }
}
