import { BaseTooltip } from '@/component';
import { gold, onDark } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { drawRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { GuMu } from '@/model/meta/gu/GuMu';
import { GameResource } from '@/utils/GameResource';
import { totalsOf } from './totalsOf';

const WIDTH = 520;
const COLUMNS = [28, 285];
const LINE = 34;
const TITLE = '#c2edd1';

/** What the finished levels of her soul give every hero. */
export class GuMuSoulPropTooltip extends BaseTooltip {
  override setTooltipData(guMu: GuMu): void {
    super.setTooltipData(guMu);
    const { graphics } = this.content;
    const style = { font: 'body', size: 22, color: TITLE } as const;
    const stage = GameResource.fill('當前效果：<#o>化靈{0}階<#n>', guMu.guMuSoulStage);
    graphics.fillText('屬性總加成', WIDTH / 2, 20, { font: 'title', size: 26, color: TITLE, align: 'center' });
    drawRichText(graphics, TextUtil.parse(stage), 20, 70, style);
    graphics.drawRect(12, 114, WIDTH - 24, 1.5, gold[700]);
    const totals = totalsOf(guMu.getGuMuSoulTemplate());
    const lines = PropertyConstants.getValueDescList(
      totals,
      PropertyConstants.GU_STAR_ATT_LIST,
      1 + 32,
      ' +',
      '#71FF45',
    );
    lines.forEach((line, i) => {
      const y = 132 + Math.floor(i / 2) * LINE;
      drawRichText(graphics, TextUtil.parse(line), COLUMNS[i % 2], y, { ...style, color: onDark.text });
    });
    this.size(WIDTH, 132 + Math.ceil(lines.length / 2) * LINE + 20);
  }
}
