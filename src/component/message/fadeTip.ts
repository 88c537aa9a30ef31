import { onDark } from '@/component/layout/tokens';
import type { FadeStyle } from '@/core/ui';
import { Ease, type RichText, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GameApp } from '@/view';

const FADE_MS = 240;

/** A text that rises from a point and fades. Whoever asked for it may destroy it earlier. */
export function showFadeTip(text: string, x: number, y: number, style: FadeStyle = {}): RichText {
  const { size = 24, color = onDark.number, borderColor = '#1A1D26', colorMap } = style;
  const { distance = 50, distanceTime = 600, fadeOutDelay = 300, hideDelay = FADE_MS, halign = 'center' } = style;
  const tip = TextUtil.createHtmlDivElement(size, false, color);
  Object.assign(tip.style, { stroke: Math.round(size / 7), strokeColor: borderColor });
  tip.innerHTML = TextUtil.parse(text, null, colorMap);
  tip.mouseEnabled = false;
  tip.anchorX = halign === 'center' ? 0.5 : halign === 'right' ? 1 : 0;
  tip.anchorY = 0.5;
  tip.pos(x, y);
  (style.container ?? GameApp.getInstance().messageLayer).addChild(tip);
  const move = SpeedUtil.transformTime(distanceTime);
  const fade = SpeedUtil.transformTime(hideDelay);
  const delay = move + SpeedUtil.transformTime(fadeOutDelay);
  Tween.to(tip, { y: y - distance }, move, Ease.sineOut);
  Tween.to(tip, { alpha: 0 }, fade, Ease.sineIn, () => tip.destroy(), delay);
  return tip;
}
