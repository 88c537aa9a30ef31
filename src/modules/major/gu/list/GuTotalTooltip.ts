/*
 * Draws a tooltip with the bonus of the present star total above a rule and the next one below it.
 * Each drawing method takes the height to start at and returns where the next may begin, so the
 * tooltip gets its own height only at the end.
 */
import { BaseTooltip } from '@/component';
import { gold, onDark } from '@/component/layout/tokens';
import { GuTotalStarTemplate } from '@/conf/gu/GuTotalStarTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { drawRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { GuData } from '@/model/meta/gu/GuData';

const WIDTH = 480;
/**
 * Left edges of the two columns; lines with an even index go left, odd ones right.
 */
const COLUMNS = [44, 266];
const LINE = 34;

/** What the stars of all gu give every hero now, and what they will give next. */
export class GuTotalTooltip extends BaseTooltip {
  override setTooltipData(gus: GuData): void {
    super.setTooltipData(gus);
    const { graphics } = this.content;
    const total = gus.getTotalStar();
    const next = GuTotalStarTemplate.getNextTotalStarTemplate(total);
    // Below the first step there is no bonus, but the title is still drawn. The 20 is the space
    // above it.
    let y = this.drawBonus('靈蠱總星級加成', GuTotalStarTemplate.getCurrTotalStarTemplate(total) ?? {}, 20);
    graphics.drawRect(24, y + 2, WIDTH - 48, 1.5, gold[700]);
    // At the last step a single title takes the place of the second block. It returns a height
    // too, so the size below fits both cases.
    y = next ? this.drawBonus('靈蠱下檔總星級加成', next, y + 18) : this.writeTitle('已滿級', onDark.warn, y + 18);
    this.size(WIDTH, y + 10);
  }

  /** Tells where to go on below. */
  private drawBonus(title: string, bonus: object, top: number): number {
    const y = this.writeTitle(title, onDark.number, top);
    const lines = PropertyConstants.getValueDescList(bonus, PropertyConstants.GU_STAR_ATT_LIST, 1 + 32);
    lines.forEach((line, i) => {
      const style = { font: 'body', size: 22, color: onDark.text } as const;
      drawRichText(this.content.graphics, TextUtil.parse(line), COLUMNS[i % 2], y + Math.floor(i / 2) * LINE, style);
    });
    // An odd last line still takes a whole row. From a top of 20 the lines start at 66, and three
    // of them end at 66 + 2 * 34 + 6 = 140.
    return y + Math.ceil(lines.length / 2) * LINE + 6;
  }

  private writeTitle(title: string, color: string, y: number): number {
    this.content.graphics.fillText(title, WIDTH / 2, y, { font: 'title', size: 26, color, align: 'center' });
    return y + 46;
  }
}
