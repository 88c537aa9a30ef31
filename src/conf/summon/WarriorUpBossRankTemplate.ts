import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a rank among the hunters of a theme's enemy brings. */
export class WarriorUpBossRankTemplate extends Template {
  id = 0;
  type = 0;
  rank: number[] = [];
  awards: AwardItem[] = [];

  static getAwardListByType(type: number): WarriorUpBossRankTemplate[] {
    return GameConfig.getGroup('warriorUpBossRank', 'type', type);
  }
}
