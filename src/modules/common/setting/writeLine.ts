import { TextureUtil } from '@/component/layout/TextureUtil';
import type { Graphics } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

/** A line with colour tags on paper, from `x` on and with its middle at `y`. Gives its width. */
export function writeLine(g: Graphics, text: string, x: number, y: number, color = '#5A3B2C'): number {
  return TextureUtil.drawRichText(
    g,
    text,
    x,
    y,
    { font: 'body', size: 24, color, valign: 'middle' },
    TextUtil.colorBrightMap,
  ).width;
}
