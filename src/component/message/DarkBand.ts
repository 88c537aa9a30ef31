import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { readingTime } from './readingTime';
import { Toast, type ToastLook } from './Toast';

const LEAST_MS = 2000;
const FADE_MS = 180;
/** Above the quests at the left of the lowest stage. */
const PLACE = 0.5;
/** From one column of the scene's buttons to the other. */
const WIDE: ToastLook = { size: 26, width: 540 };
const SMALL: ToastLook = { size: 21, color: onDark.soft };

/** News of the walk and the scene on one dark band. Each takes the place of the one before. */
export class DarkBand extends Sprite {
  private band: Toast | null = null;
  /** Stays until it is taken back; shorter news only cover it for a while. */
  private lasting = '';
  private showsLasting = false;
  private text = '';

  show(text: string, ms = readingTime(text, LEAST_MS)): void {
    if (text) this.put(text, WIDE, ms);
  }

  showSmall(text: string): void {
    if (text) this.put(text, SMALL, readingTime(text, LEAST_MS));
  }

  keep(text: string): void {
    this.lasting = text;
    this.showLasting();
  }

  release(): void {
    this.lasting = '';
    if (this.showsLasting) this.clear();
  }

  /** What was said no longer holds. */
  takeBack(text: string): void {
    if (this.band && this.text === text) this.showLasting();
  }

  private put(text: string, look: ToastLook, ms: number): void {
    this.clear();
    const band = this.addChild(new Toast(text, look));
    this.band = band;
    this.text = text;
    this.showsLasting = !ms;
    band.pos(ClientConfig.width / 2, Math.round(ClientConfig.height * PLACE));
    Tween.from(band, { alpha: 0 }, SpeedUtil.transformTime(FADE_MS), Ease.sineOut);
    if (ms) band.timerOnce(ms, this, this.showLasting);
  }

  private showLasting(): void {
    if (this.lasting) this.put(this.lasting, WIDE, 0);
    else this.clear();
  }

  private clear(): void {
    const { band } = this;
    this.band = null;
    if (band) Tween.to(band, { alpha: 0 }, SpeedUtil.transformTime(FADE_MS), Ease.sineIn, () => band.destroy());
  }
}
