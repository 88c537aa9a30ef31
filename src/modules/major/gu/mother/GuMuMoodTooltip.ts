import { BaseTooltip } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { TextUtil } from '@/media/TextUtil';
import type { GuMu } from '@/model/meta/gu/GuMu';

const [WIDTH, PADDING] = [440, 26];

/** Why she feels as she does. */
export class GuMuMoodTooltip extends BaseTooltip {
  private readonly text = TextUtil.createHtmlDivElement(22, true, onDark.text);

  override setTooltipData(guMu: GuMu): void {
    super.setTooltipData(guMu);
    const { text, content } = this;
    const mood = guMu.getMoodTemplate();
    const style = { font: 'title', size: 27, color: onDark.number, align: 'center' } as const;
    content.graphics.clear();
    content.graphics.fillText(mood?.name ?? '', WIDTH / 2, 20, style);
    content.addChild(text).pos(PADDING, 66);
    text.style.width = WIDTH - 2 * PADDING;
    text.style.leading = 8;
    text.innerHTML = TextUtil.parse(mood?.storyDesc ?? '');
    this.size(WIDTH, 66 + text.contextHeight + 24);
  }
}
