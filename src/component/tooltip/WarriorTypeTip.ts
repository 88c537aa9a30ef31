import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { TextTooltip } from './TextTooltip';

/** With what a hero's form strikes, by its id. */
export class WarriorTypeTip extends TextTooltip {
  override setTooltipData(formId: unknown): void {
    const form = GameConfig.getWarriorFormTemplate(Number(formId));
    const attack = form?.isMagWarrior() ? 'magAtt' : 'phyAtt';
    super.setTooltipData(form ? `類型：<#y>${PropertyConstants.getTitle(attack)}<#n>` : '');
  }
}
