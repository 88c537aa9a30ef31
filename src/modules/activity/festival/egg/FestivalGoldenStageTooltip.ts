import { onDark } from '@/component/layout/tokens';
import { BaseTooltip } from '@/component/tooltip/BaseTooltip';
import { AwardItem } from '@/conf/item/AwardItem';
import { drawRichText, measureRichText, type TextStyle } from '@/engine';
import type { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';

const [MARGIN, SPACE, LINE, COLUMNS] = [20, 40, 32, 3];
const STYLE: TextStyle = { font: 'body', size: 22, color: onDark.text };

/** What the special egg of a stage may hold. */
export class FestivalGoldenStageTooltip extends BaseTooltip {
  /** `showStage`: of the stage that the player is in, with its number. */
  override setTooltipData(tip: { data: GoldenEggStage | null; showStage: boolean }): void {
    super.setTooltipData(tip);
    const { graphics } = this.content;
    const stage = tip.showStage ? GameData.festivalData.eggs.getCurrGoldenEggStage() : tip.data;
    const number = tip.showStage && stage ? GameResource.fill('第{0}階段', stage.eggStage) : '';
    const write = (text: string, x: number, y: number, color = onDark.text) => {
      drawRichText(graphics, text, x, y, { ...STYLE, color });
      return x + measureRichText(text, STYLE).width;
    };
    const title = GameResource.fill('開啟{0}彩蛋，即可獲得以下獎勵之一：', number);
    let [width, x] = [write(title, MARGIN, MARGIN), MARGIN];
    const awards = AwardItem.generate(stage?.showAwards ?? []);
    for (const [i, award] of awards.entries()) {
      const { name } = award.getTemplate();
      const y = MARGIN + LINE * (1 + Math.floor(i / COLUMNS)) + 8;
      const end = write(`${award.num}x${name}`, i % COLUMNS ? x : MARGIN, y, award.getTemplate().getHexColor());
      width = Math.max(width, end);
      x = end + SPACE;
    }
    this.size(Math.ceil(width) + MARGIN, 2 * MARGIN + 8 + LINE * (1 + Math.ceil(awards.length / COLUMNS)));
  }
}
