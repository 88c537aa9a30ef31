import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { WeaponTemplate } from '@/conf/weapon/WeaponTemplate';
import { type Attributes, ItemInstance } from '@/model/meta/item/ItemInstance';

/** The stars of a divine weapon and who wears it. */
export class Weapon extends ItemInstance {
  /** 0: it is free. */
  warriorTemplateId = 0;
  star = 0;

  getAttributes(): Attributes {
    return PropertyConstants.pick(this.getWeaponTemplate() ?? {}, PropertyConstants.DEFAULT_PROP_LIST);
  }

  getWeaponTemplate(): WeaponTemplate | null {
    return GameConfig.getWeaponTemplate(this.item.templateId);
  }

  /** The form that it is made for; null for a weapon that suits everybody. */
  getWarriorFormTemplate(): WarriorFormTemplate | null {
    return GameConfig.getWarriorFormTemplate(this.getWeaponTemplate()?.formId ?? 0);
  }
}
