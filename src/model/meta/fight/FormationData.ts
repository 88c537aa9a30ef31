import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { type FormationRecord, PreinstallFormation } from './PreinstallFormation';

/** The type of the line-up, with which most fights begin. */
export const FORMATION_GENERAL = 1;

const ORANGE = 5;
/** Three groups of five. */
const AREA_ARENA_HEROES = 15;

/** The saved formations. */
export class FormationData extends Updater {
  /** Every preset, also those that are still locked. */
  preinstallFormationMap: Record<number, PreinstallFormation> = {};
  /** The defaults, by their types. */
  formationMap: Record<number, PreinstallFormation> = {};

  /** Presets count from 1; 0 is the line-up. */
  getPreinstallFormation(templateId: number): PreinstallFormation | null {
    return templateId ? (this.preinstallFormationMap[templateId] ?? null) : this.getFormationByType(FORMATION_GENERAL);
  }

  /** The player has too few heroes for the arena between the servers. */
  isAreaArenaFormationWarriorNumLimit(): boolean {
    return GameData.warriorData.recruitedList.length < AREA_ARENA_HEROES;
  }

  /** Empty until the player has saved one. */
  getFormationByType(type: number): PreinstallFormation {
    return (this.formationMap[type] ??= new PreinstallFormation(0, type));
  }

  /** Orange devil stones of the tier, or of a higher one, that the heroes of the line-up wear. */
  getDevilMirageEquipNumByPos(mixLevel: number): number {
    const stones = GameData.warriorData.recruitedList
      .filter((warrior) => warrior.hasFlag(Warrior.FLAG_DEPLOYED))
      .flatMap(({ gear: { devilStoneList } }) => devilStoneList.flatMap(({ item }) => item ?? []));
    return stones.filter((item) => item.template.color >= ORANGE && item.getDevilStoneTemplate()!.mixLevel >= mixLevel)
      .length;
  }

  getPreinstallFormationList(): PreinstallFormation[] {
    return Object.values(this.preinstallFormationMap);
  }

  /** The line-up, then the presets. */
  getFormationList(): PreinstallFormation[] {
    return [this.getFormationByType(FORMATION_GENERAL), ...this.getPreinstallFormationList()];
  }

  /** Takes all formations, or those that have changed. */
  override setData({ formationList = [] }: { formationList: FormationRecord[] }): void {
    for (const { id } of GameConfig.getSheetList('preinstallFormation', 'id')) {
      this.preinstallFormationMap[id] ??= new PreinstallFormation(id);
    }
    for (const { templateId, type, ...fields } of formationList) {
      const formation = type ? this.getFormationByType(type) : this.preinstallFormationMap[templateId];
      formation?.change(fields);
    }
    this.update();
  }
}
