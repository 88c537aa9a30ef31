import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** What a level of spirit tracking asks. */
export class ElfTreasureLevelTemplate extends Template {
  id = 0;
  level = 0;
  quests = 0;

  static getTreasureLevelListByLevel(level: number): ElfTreasureLevelTemplate[] {
    return GameConfig.getGroup('elfTreasureLevel', 'level', level);
  }
}
