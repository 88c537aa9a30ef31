import type { CollectionLevelTemplate } from '@/conf/devil/devil';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

const EXPERIENCE = 10100141;

/** The level of the antique collection, which follows from all that was ever gathered. */
export class CollectionLevelData extends Updater {
  static readonly EXPERIENCE = EXPERIENCE;

  /** Levels whose awards the player has taken. */
  collectionLevelReceivedList: number[] = [];

  get levels(): CollectionLevelTemplate[] {
    return GameConfig.getSheetList('collectionLevel', 'level').sort((a, b) => a.level - b.level);
  }

  get collLevel(): number {
    return this.levels.findLast(({ exp }) => exp <= this.getCollectionExp())?.level ?? 0;
  }

  getCollectionExp(): number {
    return GameData.itemData.getItemNum(EXPERIENCE);
  }

  /** Where a level begins. */
  getLevelExp(level: number): number {
    return GameConfig.getCollectionLevelTemplate(level)?.exp ?? 0;
  }

  isReceived(level: number): boolean {
    return this.collectionLevelReceivedList.includes(level);
  }

  canReceive(level: number): boolean {
    return level <= this.collLevel && !this.isReceived(level);
  }
}
