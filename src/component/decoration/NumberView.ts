import { DigitArt, Ease, Handler, loader, Sprite, type Texture, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

/** A number in painted digits. Its middle is its own point. */
export class NumberView extends Sprite {
  private constructor(
    atlas: string,
    private readonly linkage: string,
    private readonly text: string,
    private readonly gap: number,
  ) {
    super();
    const picture = loader.findTexture(atlas);
    if (picture) this.draw(picture);
    else loader.load(atlas, Handler.create(this, this.draw));
  }

  /** `linkage`: the characters of the picture, in its order. `gap` moves the digits apart. */
  static create(atlas: string, linkage: string, text: string | number, gap = 0): NumberView {
    return new NumberView(atlas, linkage, String(text), gap);
  }

  /** Rises so far and is gone. */
  float(distance: number, ms: number): void {
    const time = SpeedUtil.transformTime(ms);
    Tween.to(this, { y: this.y - distance }, time, Ease.sineOut, () => this.destroy());
    Tween.to(this, { alpha: 0 }, time / 2, Ease.sineIn, null, time / 2);
  }

  private draw(picture: Texture | null): void {
    if (!picture) return;
    const art = DigitArt.get(picture, this.linkage);
    art.draw(this.graphics, this.text, -art.measure(this.text, this.gap) / 2, -art.height / 2, this.gap);
  }
}
