import { attrLines, TextTooltip } from '@/component';
import { FormulaUtil } from '@/conf/FormulaUtil';
import type { ApexWarrior, Growth } from '@/model/meta/tournament/ApexWarrior';
import type { Activation } from '@/model/meta/tournament/PartnerData';
import { GROWTH_LOOKS } from './growths';

/** The activation that a partner has reached in one way, and the next. */
export class PartnerChainTooltip extends TextTooltip {
  override setTooltipData(data: unknown): void {
    const { partner, kind } = data as { partner: ApexWarrior; kind: Growth };
    const { name, unit } = GROWTH_LOOKS[kind];
    const { reached, next } = partner.data.getActivations(kind, partner);
    // Two attributes a line, so that no name breaks.
    const gain = (one: Activation) =>
      attrLines(one)
        .map(({ name, value }, i) => `${i ? (i % 2 ? '　' : '<br>') : ''}${name} <#g>${value}<#n>`)
        .join('');
    const power = FormulaUtil.evalFc({ ...reached });
    const lines = [
      `<#y>${name}共鳴　+${reached?.level ?? 0}<#n>${power ? `　戰力 <#g>+${power}<#n>` : ''}`,
      reached ? gain(reached) : '尚未啟動',
      next ? `<#o>下一級：${name}達到${next.need}${unit}<#n>` : '<#o>已達到最高等級<#n>',
      ...(next ? [gain(next)] : []),
    ];
    super.setTooltipData({ content: lines.join('<br>'), leading: 10 });
  }
}
