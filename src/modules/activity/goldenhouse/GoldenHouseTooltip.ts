import { TextTooltip } from '@/component';

const RULES = [
  '跨服獎池規則：',
  '1.<#g>每次轉動<#n>都會為跨服獎池增加<#g>靈玉<#n>；',
  '2.轉動到<#g>靈玉獎勵<#n>時，獲得當前跨服獎池相應<#g>百分比<#n>的<#g>靈玉<#n>；',
  '3.轉動到<#g>100%<#n>靈玉獎勵時，獲得獎池內<#g>所有靈玉<#n>，且獎池重置為<#g>初始靈玉數量<#n>。',
].join('<br>');

/** How the pool grows and pays. */
export class GoldenHouseTooltip extends TextTooltip {
  override setTooltipData(): void {
    super.setTooltipData(RULES);
  }
}
