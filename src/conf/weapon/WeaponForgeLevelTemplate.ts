import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** The smith's level. */
export class WeaponForgeLevelTemplate extends Template {
  level = 0;
  exp = 0;
  awardList: AwardItem[] = [];
  desc = '';

  static getMaxForgeLevel(): WeaponForgeLevelTemplate | null {
    return GameConfig.getSheetList('weaponForgeLevel', 'level').at(-1) ?? null;
  }
}
