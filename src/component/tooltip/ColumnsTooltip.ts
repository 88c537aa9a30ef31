import { onDark } from '@/component/layout/tokens';
import type { RichText } from '@/engine';
import { BaseTooltip } from './BaseTooltip';

const WIDTH = 400;
const MARGIN = 24;
const LINE = 34;
const TOP = 70;

/** Short tagged texts under a title, two to a line. */
export abstract class ColumnsTooltip extends BaseTooltip {
  private readonly lines: RichText[] = [];

  protected drawColumns(title: string, texts: readonly string[]): void {
    const width = this.fixWidth || WIDTH;
    this.content.graphics.fillText(title, width / 2, 20, {
      font: 'title',
      size: 26,
      color: onDark.number,
      align: 'center',
    });
    const column = (width - 2 * MARGIN) / 2;
    for (const line of this.lines.splice(texts.length)) line.destroy();
    texts.forEach((text, i) => {
      const x = MARGIN + (i % 2) * column;
      this.lines[i] = this.createHtmlText(this.lines[i] ?? null, x, TOP + Math.floor(i / 2) * LINE, column, text);
    });
    this.size(width, TOP + Math.ceil(texts.length / 2) * LINE + MARGIN / 2);
  }
}
