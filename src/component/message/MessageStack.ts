import { ClientConfig } from '@/conf/ClientConfig';
import { type Callback, clock, Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { runSafely } from '../dialog/runSafely';
import { readingTime } from './readingTime';
import { Toast, type ToastLook } from './Toast';

/** A tapped button says the same several times. */
const REPEAT_MS = 500;
/** Shorter ones would flicker. */
const LEAST_MS = 1500;
const COME_MS = 140;
const RISE_MS = 180;
const GO_MS = 200;
const GAP = 8;
const LOOK_EVERY_MS = 100;

/** Short messages. Each makes room for the next; those that find no room wait for their turn. */
export class MessageStack extends Sprite {
  /** The newest stands here, as a share of the stage's height; the older ones above it. */
  protected readonly place: number = 0.4;
  protected readonly atOnce: number = 5;
  protected readonly look: ToastLook = {};

  private readonly waiting: { text: string; gone: Callback }[] = [];
  private readonly shown: Toast[] = [];
  private readonly lastSaid = new Map<string, number>();

  say(text: string): void {
    if (text && !this.hasJustSaid(text)) this.add(text);
  }

  /** `gone` runs when the message leaves. */
  add(text: string, gone: Callback = null): void {
    this.waiting.push({ text, gone });
    this.showNext();
  }

  /** Long enough to read, also while a fight runs at high speed. */
  protected stayMs(text: string): number {
    return readingTime(text, LEAST_MS);
  }

  private hasJustSaid(text: string): boolean {
    const { lastSaid } = this;
    for (const [said, time] of lastSaid) if (clock.now - time >= REPEAT_MS) lastSaid.delete(said);
    if (lastSaid.has(text)) return true;
    lastSaid.set(text, clock.now);
    return false;
  }

  private showNext(): void {
    while (this.shown.length < this.atOnce && this.waiting.length) {
      const { text, gone } = this.waiting.shift()!;
      const toast = this.addChild(new Toast(text, this.look));
      this.shown.unshift(toast);
      toast.pos(ClientConfig.width / 2, Math.round(ClientConfig.height * this.place));
      toast.scale(1.12);
      Tween.to(toast, { scaleX: 1, scaleY: 1 }, SpeedUtil.transformTime(COME_MS), Ease.backOut);
      let left = this.stayMs(text);
      toast.timerLoop(LOOK_EVERY_MS, this, () => {
        // Below the loading view nobody can read it.
        if (!GameApp.getInstance().loadingLayer.children.some(({ visible }) => visible)) left -= LOOK_EVERY_MS;
        if (left <= 0) this.dismiss(toast, gone);
      });
    }
    this.makeRoom();
  }

  /** Moves the older ones up, so that all can be read. */
  private makeRoom(): void {
    let y = Math.round(ClientConfig.height * this.place);
    let above: Toast | null = null;
    for (const toast of this.shown) {
      if (above) y -= (above.height + toast.height) / 2 + GAP;
      if (above) Tween.to(toast, { y }, SpeedUtil.transformTime(RISE_MS), Ease.sineOut);
      above = toast;
    }
  }

  private dismiss(toast: Toast, callback: Callback): void {
    toast.clearAllTimers();
    this.shown.splice(this.shown.indexOf(toast), 1);
    const gone = () => toast.destroy();
    Tween.to(toast, { alpha: 0, y: toast.y - 30 }, SpeedUtil.transformTime(GO_MS), Ease.sineIn, gone);
    this.showNext();
    runSafely(callback);
  }
}
