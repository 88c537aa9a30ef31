import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** A set of soul equipment. */
export class SoulEquipSuitTemplate extends Template {
  /** So many pieces bring the set's skill. */
  static readonly PIECES = 4;

  id = 0;
  name = '';
  type = 0;
  skillId = 0;

  static getByType(type: number): SoulEquipSuitTemplate | null {
    return SoulEquipSuitTemplate.getSuitList().find((suit) => suit.type === type) ?? null;
  }

  static getSuitList(): SoulEquipSuitTemplate[] {
    return GameConfig.getSheetList('soulEquipSuit', 'id');
  }
}
