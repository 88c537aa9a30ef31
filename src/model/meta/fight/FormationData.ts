import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';

/** Three groups of five. */
const AREA_ARENA_HEROES = 15;

/** The saved formations. */
export class FormationData extends Updater {
  preinstallFormationMap: Record<number, any> = {};
  formationMap: Record<number, any> = {};

  getPreinstallFormation(id: number): any {
    return this.preinstallFormationMap[id] ?? null;
  }

  /** The player has too few heroes for the arena between the servers. */
  isAreaArenaFormationWarriorNumLimit(): boolean {
    return GameData.warriorData.recruitedList.length < AREA_ARENA_HEROES;
  }

  getFormationByType(id: number): any {
    return this.formationMap[id] ?? null;
  }
}
