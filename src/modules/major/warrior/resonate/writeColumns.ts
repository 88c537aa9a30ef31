import { fontSize, onPaper } from '@/component/layout/tokens';
import { drawRichText, measureRichText, type Sprite, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

const STYLE: TextStyle = { font: 'body', size: fontSize.body, color: onPaper.text, valign: 'middle' };

/** Writes tagged texts on paper, two to a line, in place of what stood in the box. The lines share its height. */
export function writeColumns(box: Sprite, texts: readonly string[]): void {
  const markups = texts.map((text) => TextUtil.parse(text, null, TextUtil.colorBrightMap));
  const widest = Math.max(...markups.map((markup) => measureRichText(markup, STYLE).width));
  const line = box.height / Math.ceil(texts.length / 2);
  box.graphics.clear();
  markups.forEach((markup, i) => {
    const middle = (box.width * (i % 2 ? 3 : 1)) / 4;
    drawRichText(box.graphics, markup, middle - widest / 2, line * (Math.floor(i / 2) + 0.5), STYLE);
  });
}
