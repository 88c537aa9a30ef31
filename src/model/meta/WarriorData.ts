import { Updater } from './Updater';

/** The heroes: the protagonist and the partners. */
export class WarriorData extends Updater {
  warriorMap: Record<number, any> = {};
  formMap: Record<number, any> = {};
  recruitedList: any[] = [];
  warriorPhotoList: any[] = [];
  weaponPhotoData: any = null;
  showRecruit = false;
  fosterUpgrade: any = null;
  majorUpgradeContext: any = null;
  talentOperateTime = 0;

  getWarrior(id: number): any {
    return this.warriorMap[id] ?? null;
  }
}
