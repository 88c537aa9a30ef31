/*
 * Resolves a point's id to the enemy row that names it: the first if several do, null if none.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** The enemy of a theme. */
export class WarriorUpBossTemplate extends Template {
  id = 0;
  type = 0;
  pointId = 0;
  skills: number[] = [];

  static getWarriorUpBossByPoint(pointId: number): WarriorUpBossTemplate | null {
    return GameConfig.getGroup('warriorUpBoss', 'pointId', pointId)[0] ?? null;
  }
}
