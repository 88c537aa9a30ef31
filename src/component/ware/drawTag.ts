import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold } from '@/component/layout/tokens';
import { type Graphics, measureTextWidth } from '@/engine';

const SIZE = 18;
const HEIGHT = 28;

/** A ribbon that advertises something, such as "8折". The point is its upper left corner. */
export function drawTag(graphics: Graphics, text: string | undefined, x: number, y: number): void {
  if (!text) return;
  TextureUtil.drawSkin(graphics, 'wareTag', x, y, measureTextWidth(text, SIZE, 'body', true) + 24, HEIGHT);
  const style = { font: 'body', size: SIZE, bold: true, color: gold[100], valign: 'middle' } as const;
  graphics.fillText(text, x + 7, y + HEIGHT / 2, style);
}
