/*
 * Pairs a level with the state of its award; AchieveData builds these anew in each setData, so
 * both flags start false there.
 */
import type { AchieveLevelTemplate } from '@/conf/achieve/achieve';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** What a level of all achievements brings. */
export class AchieveLevelAward extends Updater {
  available = false;
  received = false;

  constructor(public level = 0) {
    super();
  }

  getTemplate(): AchieveLevelTemplate {
    return GameConfig.getAchieveLevelTemplate(this.level)!;
  }
}
