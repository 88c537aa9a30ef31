import { refill } from '@/model/meta/refill';
import { Updater } from '@/model/meta/Updater';
import { GuTower, type GuTowerRecord } from './GuTower';

/** The gu tower. */
export class GuTowerData extends Updater {
  guTowerMap: Record<number, GuTower | undefined> = {};
  /** Its floors from the first on. */
  guTowerList: GuTower[] = [];
  /** The player arranges his heroes for one of its points. */
  openGuTowerFormation = false;

  override setData({ guTowerList }: { guTowerList: GuTowerRecord[] }): void {
    this.guTowerList = refill(
      this.guTowerMap as Record<number, GuTower>,
      guTowerList,
      'templateId',
      () => new GuTower(),
    );
  }
}
