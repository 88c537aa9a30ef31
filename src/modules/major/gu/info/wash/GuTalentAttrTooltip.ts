import { BaseTooltip } from '@/component';
import { gold, onDark } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { drawRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Gu } from '@/model/meta/gu/Gu';
import { GameResource } from '@/utils/GameResource';

const WIDTH = 480;
const COLUMNS = [20, 250];
const LINE = 32;

/** The talent of a gu and what it gives. */
export class GuTalentAttrTooltip extends BaseTooltip {
  override setTooltipData(gu: Gu): void {
    super.setTooltipData(gu);
    const talent = gu.getGuTalentTemplate();
    if (!talent) return;
    const { graphics } = this.content;
    const write = (text: string, x: number, y: number, size: number, color: string = onDark.text) =>
      drawRichText(graphics, TextUtil.parse(text), x, y, { font: 'body', size, color });
    const rule = (y: number) => graphics.drawRect(18, y, WIDTH - 36, 1.5, gold[700]);
    graphics.fillText('天賦加成', WIDTH / 2, 20, { font: 'title', size: 26, color: onDark.number, align: 'center' });
    write(GameResource.fill('當前效果：<#o>{0}<#n>', talent.name), 20, 66, 24);
    rule(108);
    const values = gu.getAttrNums();
    const lines = PropertyConstants.getValueDescList(values, PropertyConstants.GU_STAR_ATT_LIST, 1 + 32);
    lines.forEach((line, i) => {
      write(line, COLUMNS[i % 2], 122 + Math.floor(i / 2) * LINE, 22);
    });
    const foot = 122 + Math.ceil(lines.length / 2) * LINE;
    rule(foot + 6);
    write('洗髓突破後原來的天賦屬性將永遠獲得', 20, foot + 20, 23, onDark.bad);
    this.size(WIDTH, foot + 66);
  }
}
