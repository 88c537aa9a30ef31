import { EffectView } from '@/component';
import { chance, Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const WAY = 900;

/** A fish that swims by under the surface, once. */
export class FishShadowView extends Sprite {
  /** `direction` 1: to the left. */
  static createFish(parent: Sprite, x: number, y: number, effect: string, direction: 1 | -1): FishShadowView {
    const fish = parent.addChildAt(new FishShadowView(), 0);
    const size = 0.6 + 0.4 * chance();
    fish.mouseEnabled = false;
    fish.pos(x, y).scale(size * direction, size);
    fish.addChild(EffectView.create()).setData(effect, true, true);
    const ms = SpeedUtil.transformTime(5000 + 2000 * chance());
    Tween.to(fish, { x: x - WAY * direction }, ms, Ease.sineInOut, () => fish.destroy());
    return fish;
  }
}
