import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** From which level on a formation holds so many warriors. */
export class FormationNumTemplate extends Template {
  level = 0;
  num = 0;

  static getCurrentLevelMax(level: number): number {
    let max = 0;
    for (const step of GameConfig.getSheetList('formationNum', 'level')) if (step.level <= level) max = step.num;
    return max;
  }
}
