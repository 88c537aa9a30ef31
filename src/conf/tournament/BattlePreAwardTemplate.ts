import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** What a score brings. */
export class BattlePreAwardTemplate extends Template {
  id = 0;
  score = 0;
  awardItems: AwardItem[] = [];

  static getMaxScore(): number {
    return Math.max(0, ...GameConfig.getSheetList('battlePreAward', 'id').map((one) => one.score));
  }
}
