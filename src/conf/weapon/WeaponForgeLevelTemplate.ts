import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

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
