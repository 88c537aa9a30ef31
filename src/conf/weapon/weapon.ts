import { costs, sheet } from '@/conf/Sheet';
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

/** A weapon at one of its stars, and what the step behind it takes. */
export class WeaponStarTemplate extends Template {
  id = 0;
  star = 0;
  /** By how much its attributes are higher, in percent. */
  attrRatio = 0;
  /** Weapons of the same name, and others of its quality. */
  sameNum = 0;
  commonNum = 0;
  /** Legendary ones may be among the others. */
  advance = false;
  consumeList = costs();
  /** The step leads to this better weapon; 0: to the next star. */
  nextId = 0;
}

export const weaponSheets = {
  getWeaponTemplate: sheet(() => WeaponTemplate),
  getWeaponForgeExpTemplate: sheet(() => WeaponForgeExpTemplate, 'type', 'color'),
  getWeaponForgeLevelTemplate: sheet(() => WeaponForgeLevelTemplate, 'level'),
  getWeaponGroupTemplate: sheet(() => WeaponGroupTemplate),
  getWeaponStarTemplate: sheet(() => WeaponStarTemplate, 'id', 'star'),
};
