import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Template } from '@/conf/Template';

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
    return (
      GameConfig.getSheetList('equipExplore', 'id').find((place) =>
        place.majorAwardList.some(({ id }) => id === itemId),
      ) ?? null
    );
  }

  get targetId(): number {
    return this.majorAwardList[0]?.id ?? 0;
  }
}
