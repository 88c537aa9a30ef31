import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** An element. */
export class WarriorElementTemplate extends Template {
  id = 0;
  name = '';
  color = '';

  /** For filters: the entry 0 stands for all of them. */
  static getElementList(): WarriorElementTemplate[] {
    return GameConfig.getSheetList('warriorElement', 'id');
  }
}
