import { BaseTooltip } from '@/component';
import { gold, onDark } from '@/component/layout/tokens';
import { drawRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { DragonData } from '@/model/meta/tournament/DragonData';

const WIDTH = 480;
const COLUMNS = [120, 360];
const [TOP, LINE] = [74, 34];

/** The servers whose players meet. */
export class DragonBattleGameNameTip extends BaseTooltip {
  override setTooltipData(data: DragonData): void {
    super.setTooltipData(data);
    const { graphics } = this.content;
    const style = { font: 'title', size: 26, color: gold[100], align: 'center' } as const;
    graphics.fillText('當前賽區', WIDTH / 2, 18, style);
    const lines = Math.ceil(data.gameNameList.length / COLUMNS.length);
    for (const [i, name] of data.gameNameList.entries()) {
      const y = TOP + Math.floor(i / COLUMNS.length) * LINE;
      drawRichText(graphics, TextUtil.parse(name), COLUMNS[i % COLUMNS.length], y, {
        font: 'body',
        size: 22,
        color: onDark.text,
        align: 'center',
      });
    }
    this.size(WIDTH, TOP + lines * LINE + 10);
  }
}
