import { TextureUtil } from '@/component/layout/TextureUtil';
import { fontSize, onDark } from '@/component/layout/tokens';
import { type Callback, Label, runCallback, View } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { SECOND } from '@/utils/spans';

const SECONDS = 10;
const TEXTS = {
  anywhere: { hint: '點擊任意處關閉', counting: '點擊任意處關閉（{0}秒）' },
  byItself: { hint: '', counting: '{0}s後自動關閉' },
  beside: { hint: '點擊空白處關閉', counting: '點擊空白處關閉({0}秒)' },
};
const HEIGHT = 42;
const PADDING = 24;

/** The line under a result that tells how to close it, and how soon it closes by itself. Its veil parts it from what lies below. */
export class CloseCountDown extends View {
  private readonly label = this.addChild(new Label());
  private rest = 0;
  private done: Callback = null;

  /** `tap`: where a tap closes the popup. */
  constructor(private readonly tap: keyof typeof TEXTS = 'anywhere') {
    super();
    Object.assign(this.label, { fontSize: fontSize.label, color: onDark.text });
    this.text = TEXTS[tap].hint;
  }

  get text(): string {
    return this.label.text;
  }

  private set text(text: string) {
    const { label, graphics } = this;
    label.text = text;
    this.size(Math.ceil(label.textWidth) + 2 * PADDING, HEIGHT);
    label.pos(PADDING, Math.round((HEIGHT - label.textHeight) / 2));
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, this.width, HEIGHT);
  }

  /** Writes 10 down to 1, a second each, then calls back. A count that runs begins anew. */
  start(done: Callback, seconds = SECONDS): void {
    this.rest = seconds;
    this.done = done;
    this.timerLoop(SECOND, this, this.onTime);
    this.onTime();
  }

  /** Leaves the hint without its seconds. */
  stop(): void {
    this.clearTimer(this, this.onTime);
    this.text = TEXTS[this.tap].hint;
  }

  private onTime(): void {
    if (this.rest > 0) {
      this.text = GameResource.fill(TEXTS[this.tap].counting, this.rest--);
      return;
    }
    this.stop();
    runCallback(this.done);
  }
}
