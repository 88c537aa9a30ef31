import { TextTooltip } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { TALENT_ATTRIBUTES } from './talentSteps';

/** All that a hero's talent gives him. */
export class TalentTotalTooltip extends TextTooltip {
  override setTooltipData(data: unknown): void {
    const warrior = data as Warrior;
    const level = warrior.getTalentLevel();
    const template = GameConfig.getWarriorTalentTemplate(warrior.getFormTemplate().type, level);
    const [hp, att, phyDef, magDef] = PropertyConstants.getValueDescList(template ?? {}, TALENT_ATTRIBUTES);
    const talents = warrior
      .getForm()
      .getTalentList()
      .filter((talent) => talent.getLevel() > 0)
      .map((talent) => `<#o>${talent.getTemplate().name}<#n>　${talent.getTemplate().getDesc(talent.getLevel())}`);
    const lines = [`<#y>天賦總覽　${level}級<#n>`, `${hp}　${att}`, `${phyDef}　${magDef}`, ...talents];
    super.setTooltipData({ content: lines.join('<br>'), leading: 10 });
  }
}
