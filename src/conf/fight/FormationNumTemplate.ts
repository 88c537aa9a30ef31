import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { FormationTypeTemplate } from './fight';

/** From which level on a formation holds so many warriors. */
export class FormationNumTemplate extends Template {
  level = 0;
  num = 0;

  static getCurrentLevelMax(level: number): number {
    let max = 0;
    for (const step of GameConfig.getSheetList('formationNum', 'level')) if (step.level <= level) max = step.num;
    return max;
  }

  /** The most warriors that a formation takes: its kind may set a measure of its own. */
  static getMaxOf(type: FormationTypeTemplate | null, level: number): number {
    const own = type?.warriorNum ?? 0;
    return own > 0 ? own : FormationNumTemplate.getCurrentLevelMax(level);
  }
}
