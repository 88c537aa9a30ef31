import { TextureUtil } from '@/component/layout/TextureUtil';
import { lacquer, onDark } from '@/component/layout/tokens';
import type { Graphics } from '@/engine';
import { GameResource } from '@/utils/GameResource';

/** Its height. */
export const FRAGMENT_BAR = 26;
const INSET = 3;
/** A fill that is narrower than its round ends would lose its form. */
const LEAST_FILL = 24;

/** Fragments held of those needed. A full bar is green, and may say `whenFull` in place of its numbers. */
export function drawFragmentBar(
  g: Graphics,
  { x, y, width }: { x: number; y: number; width: number },
  { held, needed }: { held: number; needed: number },
  whenFull = '',
): void {
  const isFull = held >= needed;
  const fill = Math.max(LEAST_FILL, (width - 2 * INSET) * Math.min(1, held / needed));
  TextureUtil.drawSkin(g, 'barBg', x, y, width, FRAGMENT_BAR);
  if (held)
    TextureUtil.drawSkin(g, isFull ? 'barFillGreen' : 'barFill', x + INSET, y + INSET, fill, FRAGMENT_BAR - 2 * INSET);
  const text = (isFull && whenFull) || `${GameResource.getLongNumber(held)}/${needed}`;
  g.fillText(text, x + width / 2, y + FRAGMENT_BAR / 2, {
    font: 'body',
    size: 19,
    bold: true,
    color: onDark.text,
    stroke: lacquer[900],
    align: 'center',
    valign: 'middle',
  });
}
