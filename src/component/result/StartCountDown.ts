import { ink, paper } from '@/component/layout/tokens';
import { type Callback, drawPicture, Ease, runCallback, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { SECOND } from '@/utils/spans';
import { skinUrl } from '../layout/skins';

const SHRINK_MS = 240;
const SIZE = 180;
const DISC = 220;
const HALO = 310;

/** A large 3, 2, 1 before a game begins. Its middle is its own point; it takes no taps. */
export class StartCountDown extends Sprite {
  private rest = 0;
  private done: Callback = null;

  /** Shows each number for a second, then calls back. A count that runs begins anew. */
  start(done: Callback, from = 3): void {
    this.rest = from;
    this.done = done;
    this.timerLoop(SECOND, this, this.onTime);
    this.onTime();
  }

  /** One number, for a screen that keeps the clock itself. It stays until the next one, or `stop`. */
  show(count: number): void {
    const { graphics } = this;
    graphics.clear();
    drawPicture(graphics, skinUrl('discHalo'), -HALO / 2, -HALO / 2, HALO, HALO, { rotation: count * 120 });
    drawPicture(graphics, skinUrl('disc'), -DISC / 2, -DISC / 2, DISC, DISC);
    graphics.fillText(String(count), 0, -8, {
      font: 'title',
      size: SIZE,
      color: paper[50],
      stroke: ink[900],
      strokeWidth: 14,
      align: 'center',
      valign: 'middle',
    });
    this.scale(2);
    Tween.to(this, { scaleX: 1, scaleY: 1 }, SpeedUtil.transformTime(SHRINK_MS), Ease.sineOut, null, 0, true);
  }

  /** Takes the number away, and calls nobody. */
  stop(): void {
    this.clearTimer(this, this.onTime);
    this.graphics.clear();
  }

  private onTime(): void {
    if (this.rest > 0) {
      this.show(this.rest--);
      return;
    }
    this.stop();
    runCallback(this.done);
  }
}
