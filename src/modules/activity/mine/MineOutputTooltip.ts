import { BaseTooltip } from '@/component';
import { MineLevelTemplate } from '@/conf/activity/MineLevelTemplate';
import type { ProfileCommonData } from '@/model/meta/profile/ProfileCommonData';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, MARGIN] = [320, 20];

/** What a dig brings at the miner's level. */
export class MineOutputTooltip extends BaseTooltip {
  override setTooltipData(data: ProfileCommonData): void {
    super.setTooltipData(data);
    const template = MineLevelTemplate.getMineLevelTemplateByCount(data.mineCount);
    const { floor = 0, ceil = 0 } = template?.stone ?? {};
    const pattern = '礦工等級：<#y>{0}級<#n><br>每次基礎產出：<#g>{1}～{2}<#n><br>下次採集：<#o>{3}倍<#n>產出';
    const text = GameResource.fill(pattern, template?.level ?? 0, floor, ceil, Math.max(1, data.mineRate));
    const { contextHeight } = this.createHtmlText(null, MARGIN, MARGIN, WIDTH - 2 * MARGIN, text);
    this.size(WIDTH, Math.ceil(contextHeight) + 2 * MARGIN);
  }
}
