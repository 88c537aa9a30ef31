import { fontSize, ink, onDark } from '@/component/layout/tokens';
import { type Callback, Label, runCallback } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const SECONDS = 10;
const SECOND_MS = 1000;
const TEXTS = {
  anywhere: { hint: '點擊任意處關閉', counting: '點擊任意處關閉（{0}秒）' },
  beside: { hint: '點擊空白處關閉', counting: '點擊空白處關閉({0}秒)' },
};

/** The line under a result that tells how to close it, and how soon it closes by itself. For dark ground. */
export class CloseCountDown extends Label {
  private rest = 0;
  private done: Callback = null;

  /** `tap`: where a tap closes the popup. */
  constructor(private readonly tap: keyof typeof TEXTS = 'anywhere') {
    super(TEXTS[tap].hint);
    Object.assign(this, { fontSize: fontSize.label, color: onDark.soft, stroke: 3, strokeColor: ink[900] });
  }

  /** Writes 10 down to 1, a second each, then calls back. A count that runs begins anew. */
  start(done: Callback, seconds = SECONDS): void {
    this.rest = seconds;
    this.done = done;
    this.timerLoop(SECOND_MS, this, this.onTime);
    this.onTime();
  }

  /** Leaves the hint without its seconds. */
  stop(): void {
    this.clearTimer(this, this.onTime);
    this.text = TEXTS[this.tap].hint;
  }

  private onTime(): void {
    if (this.rest > 0) {
      this.text = GameResource.getResource(TEXTS[this.tap].counting, this.rest--);
      return;
    }
    this.stop();
    runCallback(this.done);
  }
}
