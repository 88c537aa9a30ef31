import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

/** What tracking may bring at a level. */
export class ElfTreasureLevelShowTemplate extends Template {
  id = 0;
  level = 0;
  showAwards: AwardItem[] = [];

  static getTemplateByCurrLevel(level: number): ElfTreasureLevelShowTemplate | null {
    return GameConfig.getGroup('elfTreasureLevelShow', 'level', level)[0] ?? null;
  }
}
