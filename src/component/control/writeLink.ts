import { measureTextWidth, type Sprite } from '@/engine';

const SIZE = 27;
/** Enough for a finger. */
const HEIGHT = 56;

/** Writes underlined words to be tapped, and gives the sprite their size. */
export function writeLink(link: Sprite, text: string, color: string, underlined = true): void {
  const { graphics } = link;
  const width = Math.ceil(measureTextWidth(text, SIZE, 'title'));
  graphics.clear();
  graphics.fillText(text, 0, HEIGHT / 2, { font: 'title', size: SIZE, color, valign: 'middle' });
  if (underlined) graphics.drawRect(0, (HEIGHT + SIZE) / 2 + 3, width, 2, color);
  link.size(width, HEIGHT);
}
