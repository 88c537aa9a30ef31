import { onDark } from '@/component/layout/tokens';
import { drawPicture, drawRichText, type Graphics } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

interface Place {
  x: number;
  y: number;
  /** From one line to the next. */
  step: number;
  size: number;
}

/** What each star asks for, one below the other. */
export function drawStars(graphics: Graphics, texts: readonly string[], { x, y, step, size }: Place): void {
  const star = size + 8;
  texts.forEach((text, i) => {
    const middle = y + i * step;
    drawPicture(graphics, 'ui/custom/star_38.png', x, middle - star / 2, star, star);
    const style = { font: 'body', size, color: onDark.text, valign: 'middle' } as const;
    drawRichText(graphics, TextUtil.parse(text, null, TextUtil.colorDarkMap), x + star + 10, middle, style);
  });
}
