import { type Callback, Panel, runCallback } from '@/engine';
import type { TalkLine } from '@/model/meta/TalkLine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TalkLineView } from './TalkLineView';

const GAP = 14;
/** For each ten characters of a line: to type the first one, and to read each. */
const TYPING_MS = 300;
const READING_MS = 750;
const LONGEST_READING_MS = 3000;

const tens = ({ content }: TalkLine) => Math.max(1, Math.ceil(content.length / 10));

/**
 * What two say to each other, on a panel that scrolls. It follows a list of lines: `setLines` shows all that it holds, `play`
 * those that have come since, one by one behind typing dots.
 */
export class TalkView extends Panel {
  private lines: readonly TalkLine[] = [];
  private shownCount = 0;
  private typing: TalkLineView | null = null;
  private foot = 0;
  private onLast: Callback = null;

  constructor() {
    super();
    this.vScrollBarSkin = '';
  }

  /** Ends a talk that plays. */
  setLines(lines: readonly TalkLine[]): void {
    this.stop();
    for (const view of [...this.children]) view.destroy();
    this.foot = 0;
    this.lines = lines;
    this.shownCount = lines.length;
    for (const line of lines) this.add(new TalkLineView(line, this.width));
    this.showFoot();
  }

  /** `onLast` runs as soon as the last line shows; at once when there is nothing new. A call on the way begins with what is left. */
  play(onLast: Callback = null): void {
    this.stop();
    const next = this.lines[this.shownCount];
    if (!next) {
      runCallback(onLast);
      return;
    }
    this.onLast = onLast;
    this.type(next);
    this.timerOnce(SpeedUtil.transformTime(tens(next) * TYPING_MS), this, this.showNext);
  }

  private showNext(): void {
    const line = this.lines[this.shownCount];
    this.removeTyping();
    if (!line) return;
    this.add(new TalkLineView(line, this.width)).pop();
    this.shownCount++;
    const reading = Math.min(tens(line) * READING_MS, LONGEST_READING_MS);
    this.timerOnce(SpeedUtil.transformTime(reading), this, this.showNext);
    const next = this.lines[this.shownCount];
    if (next) this.type(next);
    else {
      this.showFoot();
      // It may go on to the next lines at once.
      const { onLast } = this;
      this.onLast = null;
      runCallback(onLast);
    }
  }

  private type(line: TalkLine): void {
    this.typing = this.add(new TalkLineView(line, this.width, true));
    this.showFoot();
  }

  private stop(): void {
    this.clearTimer(this, this.showNext);
    this.removeTyping();
    this.onLast = null;
  }

  private removeTyping(): void {
    if (!this.typing) return;
    this.foot -= this.typing.height + GAP;
    this.typing.destroy();
    this.typing = null;
  }

  private add(view: TalkLineView): TalkLineView {
    this.addChild(view).y = this.foot;
    this.foot += view.height + GAP;
    return view;
  }

  private showFoot(): void {
    this.refresh();
    this.scrollTo(0, this.foot);
  }
}
