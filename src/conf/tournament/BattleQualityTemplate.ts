import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** The quality of an opponent in the area battle. */
export class BattleQualityTemplate extends Template {
  id = 0;
  /** The least score that it takes. */
  score = 0;
  color = 0;
  /** What a victory over him brings, in percent. */
  factor = 0;

  static of(score: number): BattleQualityTemplate | null {
    return GameConfig.getSheetList('battleQuality', 'id').findLast((one) => one.score <= score) ?? null;
  }
}
