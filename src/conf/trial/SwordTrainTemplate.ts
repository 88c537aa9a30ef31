import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A stage of the sword training. */
export class SwordTrainTemplate extends Template {
  id = 0;
  type = 0;
  level = 0;
  pre = 0;
  /** One fight a wave. */
  pointList: number[] = [];

  /** The stage after the one that was passed. */
  static getNextTrainTemplate(passedId: number, type: number): SwordTrainTemplate | null {
    const stages = GameConfig.getSheetList('swordTrain', 'id').filter((one) => one.type === type);
    return stages[stages.findIndex((one) => one.id === passedId) + 1] ?? null;
  }
}
