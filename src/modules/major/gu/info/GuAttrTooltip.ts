import { BaseTooltip } from '@/component';
import { skinGrid, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { GuAttrTemplate } from '@/conf/gu/GuAttrTemplate';
import { drawPicture } from '@/engine';
import type { Gu } from '@/model/meta/gu/Gu';
import { GameResource } from '@/utils/GameResource';
import { plateOf } from './plateOf';

const WIDTH = 440;
const LINE = 46;
const PLATE = { x: 28, width: 92, height: 36 };
const BAR = { x: 130, width: 142, height: 26, inset: 4 };
const TEXT_X = BAR.x + BAR.width + 16;

/** How far the four attributes of a gu have been washed. */
export class GuAttrTooltip extends BaseTooltip {
  override setTooltipData(gu: Gu): void {
    super.setTooltipData(gu);
    const { graphics } = this.content;
    const title = { font: 'title', size: 26, color: onDark.number, align: 'center' } as const;
    graphics.fillText('天賦加成', WIDTH / 2, 20, title);
    GuAttrTemplate.ATTR_LIST.forEach((type, i) => {
      this.drawLine(gu, type, 68 + i * LINE);
    });
    this.size(WIDTH, 68 + GuAttrTemplate.ATTR_LIST.length * LINE + 14);
  }

  private drawLine(gu: Gu, type: number, y: number): void {
    const { graphics } = this.content;
    const { name = '', attrName = '' } = GameConfig.getGuAttrTemplate(gu.getTemplate().type, type) ?? {};
    const rate = gu.getGuAttrRateByType(type);
    const style = { font: 'body', size: 22, color: '#FFFFFF', align: 'center', valign: 'middle' } as const;
    const middle = y + PLATE.height / 2;
    drawPicture(graphics, plateOf(gu, rate), PLATE.x, y, PLATE.width, PLATE.height);
    graphics.fillText(name, PLATE.x + PLATE.width / 2, middle, style);
    const [top, room] = [middle - BAR.height / 2, BAR.width - 2 * BAR.inset];
    drawPicture(graphics, skinUrl('barBg'), BAR.x, top, BAR.width, BAR.height, { grid: skinGrid('barBg') });
    const filled = Math.floor(room * Math.min(rate / 100, 1));
    const fill = { grid: skinGrid('barFillGreen') };
    if (filled) {
      const height = BAR.height - 2 * BAR.inset;
      drawPicture(graphics, skinUrl('barFillGreen'), BAR.x + BAR.inset, top + BAR.inset, filled, height, fill);
    }
    const text = GameResource.fill('{0}+{1}', attrName, gu.getGuAttrNumByType(type));
    graphics.fillText(text, TEXT_X, middle, { ...style, color: onDark.text, align: 'left' });
  }
}
