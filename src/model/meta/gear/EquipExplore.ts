import { GameConfig } from '@/conf/GameConfig';
import type { EquipExploreTemplate } from '@/conf/gear/EquipExploreTemplate';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { WarriorEquip } from './WarriorEquip';

/** The exploration for materials that is under way. */
export class EquipExplore extends Updater {
  /** The place. */
  templateId = 0;
  /** What the player looks for, how many he wants, and how many he has. */
  targetTemplateId = 0;
  needNum = 0;
  hasNum = 0;
  /** He asked for ten explorations at once. */
  isTenExplore = false;

  /** The slot that it is for. */
  selectEquip: WarriorEquip | null = null;
  /** The result waits to be seen. */
  showResult = false;

  addHasNum(num: number): void {
    this.hasNum += num;
  }

  isOpen({ questsLimit }: EquipExploreTemplate): boolean {
    return questsLimit <= 0 || !!GameData.questsData.finished[questsLimit];
  }

  /** The first open place that gives what the lineup lacks for forging. */
  getExploreTemplateByNeed(): EquipExploreTemplate | null {
    const { needMaterials } = GameData.warriorData;
    const places = GameConfig.getSheetList('equipExplore', 'id');
    return places.find((place) => this.isOpen(place) && needMaterials.includes(place.targetId)) ?? null;
  }
}
