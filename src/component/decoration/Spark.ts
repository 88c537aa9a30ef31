import { drawPicture, Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

/** Pictures that appear and vanish have this size, unless they are told another. */
const SIZE = 40;

/** A light that swells, fades, and is gone. Its middle is its own point. */
export class Spark extends Sprite {
  constructor(url: string, size = SIZE) {
    super();
    drawPicture(this.graphics, url, -size / 2, -size / 2, size, size);
  }

  /** `drift`: how far it moves down meanwhile; below 0 it rises. */
  play(ms: number, drift = 0, delay = 0): void {
    const time = SpeedUtil.transformTime(ms);
    const wait = SpeedUtil.transformTime(delay);
    const { scaleX: scale } = this;
    this.scale(0);
    Tween.to(this, { scaleX: scale, scaleY: scale }, time / 2, Ease.sineOut, null, wait);
    Tween.to(this, { alpha: 0 }, time / 2, Ease.sineIn, () => this.destroy(), wait + time / 2);
    if (drift) Tween.to(this, { y: this.y + drift }, time, Ease.linear, null, wait);
  }
}
