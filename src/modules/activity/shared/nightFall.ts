import { ClientConfig } from '@/conf/ClientConfig';
import { Ease, Sprite, Tween } from '@/engine';

/** It doesn't follow the game's rate. */
const NIGHT = { alpha: 0.7, waitMs: 360, fallMs: 500, liftMs: 800 };

/** Night falls over a screen. `darkest` runs before it lifts again. */
export function letNightFall(view: Sprite, darkest: () => void): void {
  const { alpha, waitMs, fallMs, liftMs } = NIGHT;
  const night = view.addChild(new Sprite());
  night.mouseEnabled = false;
  night.graphics.drawRect(0, 0, view.width, ClientConfig.designHeightMax, '#000000');
  night.alpha = 0;
  const lift = () => {
    darkest();
    Tween.to(night, { alpha: 0 }, liftMs, Ease.linear, () => night.destroy());
  };
  Tween.to(night, { alpha }, fallMs, Ease.linear, lift, waitMs);
}
