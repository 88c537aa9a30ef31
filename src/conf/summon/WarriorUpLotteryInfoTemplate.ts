import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** What the summons of a theme may bring. */
export class WarriorUpLotteryInfoTemplate extends Template {
  id = 0;
  type = 0;
  itemId = 0;

  static getTemplateListByType(type: number): WarriorUpLotteryInfoTemplate[] {
    return GameConfig.getGroup('warriorUpLotteryInfo', 'type', type);
  }
}
