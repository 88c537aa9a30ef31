import { ColumnsTooltip, TextTooltip } from '@/component';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { skillText } from './souls';

const WIDTH = 520;

/** What all of a hero's soul equipment adds. */
export class SoulEquipAttrTipsView extends ColumnsTooltip {
  override setTooltipData(data: unknown): void {
    super.setTooltipData(data);
    const warrior = data as Warrior;
    const bonus = PropertyConstants.pick(warrior.gear.getSoulEquipAttr(), PropertyConstants.DEBUG_EDIT_PROP_LIST);
    const lines = PropertyConstants.getValueDescList(bonus, Object.keys(bonus));
    this.drawColumns('加成屬性', warrior.gear.getSuitWearInfo() ? lines : ['暫未穿戴禦魂']);
  }
}

/** The skills of which a forging gives one. */
export class SoulEquipWashAttrTipsView extends TextTooltip {
  override fixWidth = WIDTH;

  override setTooltipData(data: unknown): void {
    const skills = (data as number[]).map(skillText);
    super.setTooltipData(['<#y>神鑄屬性<#n>', '神鑄屬性將在以下屬性庫中隨機一條', ...skills].join('<br>'));
  }
}
