import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';
import type { VersionForeshowInfoTemplate } from './account';

/** Tells of the next version. */
export class VersionForeshowTemplate extends Template {
  id = 0;
  versionHornId = 0;
  awards: AwardItem[] = [];

  /** The one to show now. */
  static getVersionForeshowTemplate(): VersionForeshowTemplate | null {
    return GameConfig.getSheetList('versionForeshow', 'id').at(-1) ?? null;
  }

  /** Its paragraphs in order. */
  static getInfoTemplateList(versionHornId: number): VersionForeshowInfoTemplate[] {
    return GameConfig.getGroup('versionForeshowInfo', 'versionHornId', versionHornId);
  }
}
