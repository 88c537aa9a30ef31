import type { AwardItem } from '@/model/meta/AwardItem';
import { GameData } from '@/model/meta/GameData';
import { GameConfig } from '../GameConfig';
import { Template } from '../Template';

/** A place where equipment is found. */
export class EquipExploreTemplate extends Template {
  id = 0;
  name = '';
  items: number[] = [];
  awards: AwardItem[] = [];
  /** Stamina that one search costs. */
  strengthen = 0;
  levelReq = 0;
  group = 0;

  static getTemplateByItemTemplateId(itemId: number): EquipExploreTemplate | null {
    return GameConfig.getSheetList('equipExplore', 'id').find((one) => one.items.includes(itemId)) ?? null;
  }

  /** Where the player finds what fits his level. */
  static getExploreTemplateByNeed(): EquipExploreTemplate | null {
    const { level } = GameData.profile;
    return GameConfig.getSheetList('equipExplore', 'id').findLast((one) => one.levelReq <= level) ?? null;
  }
}
