import { Image, Rect, type Sprite } from '@/engine';
import { EffectView } from '../clip/EffectView';
import { Rays } from '../result/Rays';
import { hover } from './motions';
import { Sparkles } from './Sparkles';

/** The painting's own frame stays free. */
const RIM = 4;
const MIST = 'ui/bg/poster/mist.png';
/** Ticks between two lights on a button. */
const LIGHT_PAUSE = 50;

/**
 * Brings the poster of a `posterFrame` to life. Rays around a point and drifting mist lie behind its second layer,
 * "<name>_front.png"; butterflies and winking stars before it.
 */
export function lightPoster(
  { poster, posterBox: box }: { poster: Image; posterBox: Sprite },
  x: number,
  y: number,
): void {
  const { width, height } = box;
  box.mouseEnabled = false;
  box.scrollRect = new Rect(RIM, RIM, width - 2 * RIM, height - 2 * RIM);
  box.pos(box.x + RIM, box.y + RIM);
  box.addChild(new Rays(Math.min(760, 2 * height))).pos(x, y);
  for (const side of [-1, 1]) {
    const mist = box.addChild(new Image(MIST)).pos(x - 130 + side * 170, height * (0.66 + side * 0.12));
    mist.alpha = 0.5;
    hover(mist, { alpha: 0.2, phase: side / 4 });
  }
  box.addChild(new Image(poster.skin.replace('.png', '_front.png')));
  for (const side of [-1, 1]) {
    const butterfly = box.addChild(EffectView.create().setData('small_butterfly', true, true));
    butterfly.pos(x + side * 136, y + side * height * 0.16).scale(-side * 0.6, 0.6);
    hover(butterfly, { x: 14, y: 18, ms: 6000, phase: side / 4 });
  }
  box.addChild(Sparkles.shop({ x: 20, y: 40, width: width - 40, height: height - 80, number: 20 }));
}

/** A light that comes over a button every two seconds. */
export function lightButton(button: Sprite): EffectView {
  const light = button.addChild(EffectView.create()).pos(button.width / 2, button.height / 2);
  light.loopDelay = LIGHT_PAUSE;
  return light.setData('button_light', true, true);
}
