/*
 * Keeps the awards for scores and derives the top score by comparing every row.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a score brings. */
export class BattlePreAwardTemplate extends Template {
  id = 0;
  score = 0;
  awardItems: AwardItem[] = [];

  static getMaxScore(): number {
    // With no rows, the 0 is the sole argument and becomes the result; Math.max without arguments
    // would return -Infinity.
    return Math.max(0, ...GameConfig.getSheetList('battlePreAward', 'id').map((one) => one.score));
  }
}
