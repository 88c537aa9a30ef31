import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** The smith's level. */
export class WeaponForgeLevelTemplate extends Template {
  level = 0;
  exp = 0;
  awardList: AwardItem[] = [];
  desc = '';

  /** What fills the level: nothing at the top, whatever its row says. */
  getNeededExp(): number {
    return GameConfig.getWeaponForgeLevelTemplate(this.level + 1) ? this.exp : 0;
  }
}
