/*
 * Sorts a stage's ways to rise in rank by their type.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A way to rise in a stage's rank. */
export class RevelUpgradeTemplate extends Template {
  id = 0;
  revel = 0;
  type = 0;
  pathType = '';
  name = '';
  desc = '';

  /**
   * A type gets its array with its first way, so a type without ways has no key and reads as
   * undefined.
   */
  static getTemplateByRevelId(revel: number): Record<number, RevelUpgradeTemplate[]> {
    const byType: Record<number, RevelUpgradeTemplate[]> = {};
    for (const way of GameConfig.getGroup('revelUpgrade', 'revel', revel)) (byType[way.type] ??= []).push(way);
    return byType;
  }
}
