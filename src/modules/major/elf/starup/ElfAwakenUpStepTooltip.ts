import { BaseTooltip } from '@/component';
import { onDark, quality } from '@/component/layout/tokens';
import { ElfAwakenTemplate } from '@/conf/elf/elf';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { drawPicture, drawRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

const WIDTH = 340;
const MARGIN = 22;
const TOP = 88;
const LINE = 36;
const PURPLE = 4;
/** Short names, and no line for what the stage doesn't add. */
const SHORT_AND_GIVEN = 4 | 128;

export interface AwakenStep {
  template: ElfAwakenTemplate;
  activated: boolean;
}

/** What a stage adds to its spirit, as tagged texts. */
export function stageGains({ elf, att, cr }: ElfAwakenTemplate): string[] {
  const { attKey, attRate } = GameConfig.getElfTemplate(elf)!;
  const gains = { [attKey]: att, cr };
  return PropertyConstants.getValueDescList(gains, [attKey, 'cr'], SHORT_AND_GIVEN, ' +', onDark.good, attRate);
}

/** One stage of the awakening. */
export class ElfAwakenUpStepTooltip extends BaseTooltip {
  override setTooltipData(step: AwakenStep): void {
    super.setTooltipData(step);
    const { graphics } = this.content;
    const gains = stageGains(step.template);
    const isLit = step.activated || step.template.stage === ElfAwakenTemplate.STAGES;
    const badge = isLit ? 'ui/customother/activated.png' : 'ui/customother/not_activated.png';
    this.itemColor = PURPLE;
    graphics.fillText('覺醒節點屬性', MARGIN, 22, { font: 'title', size: 26, color: quality[PURPLE - 1].pale });
    drawPicture(graphics, badge, WIDTH - 122, 6, 110, 62);
    drawPicture(graphics, 'ui/custom/tooltip_line_1.png', 15, 70, WIDTH - 30, 3);
    for (const [i, gain] of gains.entries()) {
      drawRichText(graphics, TextUtil.parse(gain), MARGIN, TOP + i * LINE, {
        font: 'body',
        size: 22,
        color: onDark.text,
      });
    }
    this.size(WIDTH, TOP + gains.length * LINE + 12);
  }
}
