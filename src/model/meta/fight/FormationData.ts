import { Updater } from '@/model/meta/Updater';

/** The saved formations. */
export class FormationData extends Updater {
  preinstallFormationMap: Record<number, any> = {};
  formationMap: Record<number, any> = {};

  getPreinstallFormation(id: number): any {
    return this.preinstallFormationMap[id] ?? null;
  }

  getFormationByType(id: number): any {
    return this.formationMap[id] ?? null;
  }
}
