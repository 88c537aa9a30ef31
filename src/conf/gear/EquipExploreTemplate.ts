import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';
import { GameData } from '@/model/meta/GameData';

/** A place where materials for equipment are found. */
export class EquipExploreTemplate extends Template {
  id = 0;
  name = '';
  group = 0;
  /** The quest that opens it; 0: always open. */
  questsLimit = 0;
  /** What the player goes there for. The first is what he looks for, `showNum` of them. */
  majorAwardList: AwardItem[] = [];
  showNum = 0;

  static getTemplateByItemTemplateId(itemId: number): EquipExploreTemplate | null {
    return all().find((place) => place.majorAwardList.some(({ id }) => id === itemId)) ?? null;
  }

  /** The first open place that gives what the lineup lacks for forging. */
  static getExploreTemplateByNeed(): EquipExploreTemplate | null {
    const { needMaterials } = GameData.warriorData;
    return all().find((place) => place.isOpen() && needMaterials.includes(place.targetId)) ?? null;
  }

  get targetId(): number {
    return this.majorAwardList[0]?.id ?? 0;
  }

  isOpen(): boolean {
    return this.questsLimit <= 0 || !!GameData.questsData.finished[this.questsLimit];
  }
}

function all(): EquipExploreTemplate[] {
  return GameConfig.getSheetList('equipExplore', 'id');
}
