import { fontSize, onDark, onPaper } from '@/component/layout/tokens';
import { drawRichText, type Graphics, measureRichText, measureTextWidth, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameResource } from '@/utils/GameResource';

/** A plain text, or a tagged pattern with what fills it. The values are text, whatever signs a player has put in his name. */
export type RichLine = string | readonly [pattern: string, ...values: (string | number)[]];

export interface LineLook {
  width: number;
  size?: number;
  dark?: boolean;
  color?: string;
  /** There is room for a second line, where the smallest size isn't enough. */
  wraps?: boolean;
}

/** Writes from x on, with its middle at y. A line that is too long gets smaller. */
export function drawLine(g: Graphics, line: RichLine, x: number, y: number, look: LineLook): void {
  const { width, size = fontSize.body, dark, color = (dark ? onDark : onPaper).text, wraps } = look;
  const [pattern, ...values] = typeof line === 'string' ? ['{0}', line] : line;
  const tagged = GameResource.fill(pattern, ...values.map((value) => TextUtil.escape(String(value))));
  const markup = TextUtil.parse(tagged, null, dark ? TextUtil.colorDarkMap : TextUtil.colorBrightMap);
  const style: TextStyle = { font: 'body', size, color, valign: 'middle' };
  const fitting = Math.floor((size * width) / Math.max(width, measureRichText(markup, style).width));
  drawRichText(g, markup, x, y, { ...style, size: Math.max(fontSize.tiny, fitting), width, wordWrap: wraps });
}

/** As much of a name as has room, ending in "…" when that isn't all. */
export function shorten(name: string, width: number, size: number, font = 'title'): string {
  let text = name;
  for (let kept = [...name].length - 1; kept > 1 && measureTextWidth(text, size, font) > width; kept--) {
    text = GameResource.getShortStr(name, kept);
  }
  return text;
}

/**
 * A name as large as its room allows. One that is too long in the smallest letters loses the number of its server, and only then
 * its end.
 */
export function fitName(name: string, width: number, size: number, font = 'title'): { text: string; size: number } {
  const fittingOf = (text: string) => Math.floor((size * width) / measureTextWidth(text, size, font));
  const shown = fittingOf(name) < fontSize.tiny ? GameResource.withoutServer(name) : name;
  const fitted = Math.min(size, Math.max(fontSize.tiny, fittingOf(shown)));
  return { text: shorten(shown, width, fitted, font), size: fitted };
}
