import { Updater } from '@/model/meta/Updater';

/** The trial towers. */
export class TrialData extends Updater {
  trialTowerMap: Record<number, any> = {};
  autoStartNext = false;

  getTrialTower(id: number): any {
    return this.trialTowerMap[id] ?? null;
  }
}
