import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import type { WeaponTemplate } from '@/conf/weapon/WeaponTemplate';
import type { Goods } from '@/core/ui';

/** What the smith has made. `awardItem` names the template; the weapon itself lies in the bag by then. */
export interface ForgedWeapon {
  awardItem: Goods;
  /** 1: common forging, 2: advanced. */
  type: number;
  newWeapon: boolean;
}

interface WeaponState {
  itemTemplate: ItemTemplate;
  star: number;
  weaponTemplate: WeaponTemplate;
  /** By what its star multiplies the attributes. */
  ratio: number;
}

/** A weapon before and after it has reached a better quality. */
export interface WeaponRise {
  oldItem: WeaponState;
  newItem: WeaponState & { skillList: SkillTemplate[] };
}
