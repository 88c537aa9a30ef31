import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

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
