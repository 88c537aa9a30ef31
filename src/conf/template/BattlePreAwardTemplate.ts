/*
 * Holds awards by score and yields the highest score among them, whatever the order of the rows.
 */
import type { AwardItem } from '@/model/meta/AwardItem';
import { GameConfig } from '../GameConfig';
import { Template } from '../Template';

/** What a score brings. */
export class BattlePreAwardTemplate extends Template {
  id = 0;
  score = 0;
  awardItems: AwardItem[] = [];

  static getMaxScore(): number {
    // The leading 0 keeps an empty sheet from giving -Infinity.
    return Math.max(0, ...GameConfig.getSheetList('battlePreAward', 'id').map((one) => one.score));
  }
}
