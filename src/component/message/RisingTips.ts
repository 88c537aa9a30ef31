import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';
import { LOOK_MS } from './quiet';
import { Toast, type ToastLook } from './Toast';

const RISE = 260;
/** By then the one before has left the place. */
const NEXT_MS = 300;
const FADE_MS = 260;
/** So many are seen at once. Of more that a long row of results has held back only the latest are still news. */
const KEPT = 5;

interface Tip {
  text: string;
  look: ToastLook;
  x: number;
  y: number;
}

/**
 * Gains that follow each other: all rise from the same place, one after the other, and none over a result. They answer what
 * the player has just done, so they don't wait for a panel that only holds back news.
 */
export class RisingTips extends Sprite {
  static readonly LIFE_MS = 1500;

  private readonly waiting: Tip[] = [];
  private busy = false;

  constructor() {
    super();
    Facade.addNotify('LOGOUT', this, () => void this.waiting.splice(0));
  }

  /** x and y are counted from the middle of the stage. */
  show(text: string, x: number, y: number, look: ToastLook): void {
    if (!text) return;
    this.waiting.push({ text, x, y, look });
    if (GameApp.getInstance().isCelebrating) this.waiting.splice(0, this.waiting.length - KEPT);
    if (!this.busy) this.showNext();
  }

  /** What they told of is over. */
  clear(): void {
    this.waiting.splice(0);
    for (const toast of [...this.children]) toast.destroy();
  }

  private showNext(): void {
    if (this.waiting.length && GameApp.getInstance().isCelebrating) {
      this.busy = true;
      this.timerOnce(LOOK_MS, this, this.showNext);
      return;
    }
    const tip = this.waiting.shift();
    this.busy = !!tip;
    if (!tip) return;
    const toast = this.addChild(new Toast(tip.text, tip.look));
    toast.pos(ClientConfig.width / 2 + tip.x, ClientConfig.height / 2 + tip.y);
    const ms = SpeedUtil.transformTime(RisingTips.LIFE_MS);
    const fade = SpeedUtil.transformTime(FADE_MS);
    Tween.to(toast, { y: toast.y - RISE }, ms, Ease.linear, () => toast.destroy());
    Tween.from(toast, { alpha: 0 }, fade);
    Tween.to(toast, { alpha: 0 }, fade, Ease.linear, null, ms - fade);
    this.timerOnce(SpeedUtil.transformTime(NEXT_MS), this, this.showNext);
  }
}
