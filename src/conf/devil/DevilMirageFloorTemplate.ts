import { GameConfig } from '@/conf/GameConfig';
import { cost } from '@/conf/Sheet';
import { Template } from '@/conf/Template';

/** A floor of a devil mirage. */
export class DevilMirageFloorTemplate extends Template {
  id = 0;
  type = 0;
  /** Its number within the mirage, from 1 on. */
  floor = 0;
  cellNum = 0;
  /** For one of its cells. */
  consume = cost();

  /** The floors of a mirage from the lowest to the top. */
  static getTemplateListByType(type: number): DevilMirageFloorTemplate[] {
    return GameConfig.getGroup('devilMirageFloor', 'type', type).sort((a, b) => a.floor - b.floor);
  }
}
