import { onDark, quality } from '@/component/layout/tokens';
import { drawPicture, drawRichText } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { BaseTooltip } from './BaseTooltip';

const WIDTH = 340;
const MARGIN = 22;
const TOP = 88;
const LINE = 36;
const PURPLE = 4;

export interface NodeTip {
  title: string;
  /** Tagged texts. */
  lines: readonly string[];
  activated: boolean;
}

/** What a node of growth adds, and whether it does so already. */
export class NodeTooltip extends BaseTooltip {
  override setTooltipData(tip: NodeTip): void {
    super.setTooltipData(tip);
    const { graphics } = this.content;
    const badge = tip.activated ? 'ui/customother/activated.png' : 'ui/customother/not_activated.png';
    const style = { font: 'body', size: 22, color: onDark.text } as const;
    this.itemColor = PURPLE;
    graphics.fillText(tip.title, MARGIN, 22, { font: 'title', size: 26, color: quality[PURPLE - 1].pale });
    drawPicture(graphics, badge, WIDTH - 122, 6, 110, 62);
    drawPicture(graphics, 'ui/custom/tooltip_line_1.png', 15, 70, WIDTH - 30, 3);
    for (const [i, line] of tip.lines.entries())
      drawRichText(graphics, TextUtil.parse(line), MARGIN, TOP + i * LINE, style);
    this.size(WIDTH, TOP + tip.lines.length * LINE + 12);
  }
}
