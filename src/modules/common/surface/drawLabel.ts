import { TextureUtil } from '@/component/layout/TextureUtil';
import { type Graphics, measureRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

const SIZE = 18;
const HEIGHT = 28;

/** Writes a short text on a dark pill around the given middle, and gives the pill's width. Colour tags count. */
export function drawLabel(g: Graphics, text: string, centerX: number, y: number, padding: number): number {
  const width = measureRichText(TextUtil.parse(text), { font: 'body', size: SIZE, color: '' }).width + padding;
  TextureUtil.drawSkin(g, 'levelTag', centerX - width / 2, y, width, HEIGHT);
  const middle = y + HEIGHT / 2;
  TextureUtil.drawRichText(g, text, centerX, middle, {
    font: 'body',
    size: SIZE,
    color: '#FFFFFF',
    align: 'center',
    valign: 'middle',
  });
  return width;
}
