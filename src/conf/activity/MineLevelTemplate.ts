/*
 * Turns a count into a miner's level, and a level into its bonus.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A miner's level. */
export class MineLevelTemplate extends Template {
  level = 0;
  count = 0;
  /** Per cent that it adds. */
  ratio = 0;
  stone: { floor: number; ceil: number } = { floor: 0, ceil: 0 };

  /**
   * The last level whose `count` is reached: with counts 0, 10 and 30, 15 gives the second. Null
   * if none is.
   */
  static getMineLevelTemplateByCount(count: number): MineLevelTemplate | null {
    return GameConfig.getSheetList('mineLevel', 'level').findLast((one) => one.count <= count) ?? null;
  }

  static getRatio(level: number): number {
    return GameConfig.getMineLevelTemplate(level)?.ratio ?? 0;
  }
}
