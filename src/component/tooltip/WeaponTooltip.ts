import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { Weapon } from '@/model/meta/weapon/Weapon';
import type { ItemLike } from '../item/shown';
import { ItemTooltip } from './ItemTooltip';

/** A divine weapon: what it adds, what it can do, and for whom it was made. */
export class WeaponTooltip extends ItemTooltip {
  protected override describe(item: ItemLike, template: ItemTemplate): string[] {
    const weapon = GameConfig.getWeaponTemplate(template.id);
    if (!weapon) return [GameData.itemData.getDesc(template)];
    const form = GameConfig.getWarriorFormTemplate(weapon.formId);
    const star = item instanceof Item ? (item.getInstance(Weapon)?.star ?? 1) : 1;
    const attributes = Weapon.attributesOf(template.id, star);
    return [
      form ? `專屬：<#o>${form.name}<#n>` : '',
      ...PropertyConstants.getValueDescList(attributes, Object.keys(attributes)),
      ...weapon.getSkillTemplateList().map((skill) => `<#y>${skill.name}（${skill.star}星）<#n> ${skill.getDesc(1)}`),
      GameData.itemData.getDesc(template),
    ];
  }
}
