import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { ItemLike } from '../item/shown';
import { ItemTooltip } from './ItemTooltip';

/** A divine weapon: what it adds, what it can do, and for whom it was made. */
export class WeaponTooltip extends ItemTooltip {
  protected override describe(_item: ItemLike, template: ItemTemplate): string[] {
    const weapon = GameConfig.getWeaponTemplate(template.id);
    if (!weapon) return [template.getDesc()];
    const form = GameConfig.getWarriorFormTemplate(weapon.formId);
    const attributes = PropertyConstants.pick(weapon, PropertyConstants.DEFAULT_PROP_LIST);
    return [
      form ? `專屬：<#o>${form.name}<#n>` : '',
      ...PropertyConstants.getValueDescList(attributes, Object.keys(attributes)),
      ...weapon.getSkillTemplateList().map((skill) => `<#y>${skill.name}<#n> ${skill.getDesc(1)}`),
      template.getDesc(),
    ];
  }
}
