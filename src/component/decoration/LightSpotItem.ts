/*
 * Draws one picture around its own point and waits for its first display, then fades in, sinks and
 * destroys itself.
 */
import { drawPicture, Ease, Sprite, Tween } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

const SIZE = 28;

/** A spot of light that drifts down where it was put, and is gone. */
export class LightSpotItem extends Sprite {
  static newInstance(): LightSpotItem {
    return new LightSpotItem();
  }

  setData(url: string): this {
    drawPicture(this.graphics, url, -SIZE / 2, -SIZE / 2, SIZE, SIZE);
    this.once('display', this, this.play);
    return this;
  }

  private play(): void {
    const ms = SpeedUtil.transformTime(DataUtil.random(1200, 2400));
    this.alpha = 0;
    Tween.to(this, { alpha: 1 }, ms / 4, Ease.sineOut);
    // Reads y when it is displayed, so the spot needs its place before it is added to a parent.
    Tween.to(this, { y: this.y + DataUtil.random(20, 60) }, ms, Ease.linear);
    Tween.to(this, { alpha: 0 }, ms / 2, Ease.sineIn, () => this.destroy(), ms / 2);
  }
}
