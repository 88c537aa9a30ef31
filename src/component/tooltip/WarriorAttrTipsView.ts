import { onDark } from '@/component/layout/tokens';
import type { RichText } from '@/engine';
import type { WarriorSource } from '../warrior/shownWarrior';
import { attributeLines } from './attributes';
import { BaseTooltip } from './BaseTooltip';

const WIDTH = 400;
const MARGIN = 24;
const LINE = 34;
const TOP = 70;

/** All attributes with which a hero fights, in two columns. */
export class WarriorAttrTipsView extends BaseTooltip {
  private readonly lines: RichText[] = [];

  override setTooltipData(warrior: WarriorSource): void {
    super.setTooltipData(warrior);
    const width = this.fixWidth || WIDTH;
    const title = { font: 'title', size: 26, color: onDark.number, align: 'center' } as const;
    this.content.graphics.fillText('屬性詳情', width / 2, 20, title);
    const texts = attributeLines(warrior);
    const column = (width - 2 * MARGIN) / 2;
    for (const line of this.lines.splice(texts.length)) line.destroy();
    texts.forEach((text, i) => {
      const x = MARGIN + (i % 2) * column;
      this.lines[i] = this.createHtmlText(this.lines[i] ?? null, x, TOP + Math.floor(i / 2) * LINE, column, text);
    });
    this.size(width, TOP + Math.ceil(texts.length / 2) * LINE + MARGIN / 2);
  }
}
