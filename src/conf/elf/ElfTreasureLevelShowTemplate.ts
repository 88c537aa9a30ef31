import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';
import type { AwardItem } from '@/model/meta/item/AwardItem';

/** What tracking may bring at a level. */
export class ElfTreasureLevelShowTemplate extends Template {
  id = 0;
  level = 0;
  showAwards: AwardItem[] = [];

  static getTemplateByCurrLevel(level: number): ElfTreasureLevelShowTemplate | null {
    return GameConfig.getGroup('elfTreasureLevelShow', 'level', level)[0] ?? null;
  }
}
