import { phoneTime } from '@/engine';
import { AbstractCmd } from './AbstractCmd';
import { sineOut } from './easing';

/** He blinks at this rhythm however fast the fight is. */
const BLINK_MS = 120;
const BRIGHT = 0.75;
const DIM = 0.2;
const FADE_FRAMES = 6;

/** A fighter shows again, or blinks out and lies there unseen. */
export class WarriorAvailableCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;
  /** The last start that was asked for: a later command never begins before it. */
  static lastRegTime = 0;

  warriorId = 0;
  visible = false;
  alphaTo = -1;
  private startTime = 0;

  override init(view: AbstractCmd['view'], regTime: number, duration: number, lockTime?: number): void {
    super.init(view, Math.max(regTime, WarriorAvailableCmd.lastRegTime), duration, lockTime);
    WarriorAvailableCmd.lastRegTime = regTime;
  }

  override run(currentTime: number): void {
    const { view, alphaTo } = this;
    const fighter = view.warriorMap[this.warriorId];
    if (!fighter) return;
    if (this.visible) {
      fighter.visible = true;
      fighter.alpha = alphaTo === -1 ? 1 : alphaTo;
      return;
    }
    this.startTime ||= phoneTime();
    if (this.isLastFrame(currentTime) || view.record.quickEndMode) {
      fighter.visible = false;
      return;
    }
    const left = this.duration - this.frameOf(currentTime) + 1;
    const phase = Math.floor((phoneTime() - this.startTime) / BLINK_MS);
    if (left < FADE_FRAMES) fighter.alpha = sineOut(FADE_FRAMES - left, BRIGHT, -BRIGHT, FADE_FRAMES);
    else fighter.alpha = phase % 2 ? DIM : BRIGHT;
  }

  override recover(): void {
    super.recover();
    this.visible = false;
    this.alphaTo = -1;
    this.startTime = 0;
  }
}
