import { sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { WeaponForgeLevelTemplate } from './WeaponForgeLevelTemplate';
import { WeaponGroupTemplate } from './WeaponGroupTemplate';
import { WeaponTemplate } from './WeaponTemplate';

/** What the smith learns from one weapon. */
export class WeaponForgeExpTemplate extends Template {
  type = 0;
  color = 0;
  exp = 0;
}

export const weaponSheets = {
  getWeaponTemplate: sheet(() => WeaponTemplate),
  getWeaponForgeExpTemplate: sheet(() => WeaponForgeExpTemplate, 'type', 'color'),
  getWeaponForgeLevelTemplate: sheet(() => WeaponForgeLevelTemplate, 'level'),
  getWeaponGroupTemplate: sheet(() => WeaponGroupTemplate),
};
