import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Template } from '@/conf/Template';

/** What the running version of the game contains. */
export class VersionTemplate extends Template {
  id = 0;
  /** Highest level of the protagonist. */
  maxLevel = 0;
  /** In its place while `versionUnLock` is set. */
  debugLevel = 0;
  /** The last scene of the story. */
  sceneId = 0;

  static getVersionTemplate(): VersionTemplate | null {
    return (
      GameConfig.getVersionTemplate(ClientConfig.version) ?? GameConfig.getSheetList('version', 'id').at(-1) ?? null
    );
  }
}
