import { TextTooltip } from '@/component';

/** Which attributes the bonus of an element raises. */
export class ResonateFormationTip extends TextTooltip {
  override setTooltipData(): void {
    super.setTooltipData('自身屬性僅包括<#g>等級<#n>、<#g>升星<#n>、<#g>天賦等級<#n>加成的基礎屬性');
  }
}
