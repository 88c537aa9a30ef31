/*
 * Picks the row of awards that applies at a player's level.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What a number of videos brings at a level. */
export class MovieGiftCountTemplate extends Template {
  id = 0;
  level = 0;
  count = 0;
  awards: AwardItem[] = [];

  /**
   * Levels between two rows use the lower one: with rows for 1 and 20, level 15 gets 1.
   */
  static getTemplate(level: number): MovieGiftCountTemplate | null {
    return GameConfig.getSheetList('movieGiftCount', 'level').findLast((one) => one.level <= level) ?? null;
  }
}
