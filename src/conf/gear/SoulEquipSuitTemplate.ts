import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A set of soul equipment. */
export class SoulEquipSuitTemplate extends Template {
  id = 0;
  name = '';
  type = 0;

  static getSuitList(): SoulEquipSuitTemplate[] {
    return GameConfig.getSheetList('soulEquipSuit', 'id');
  }
}
