import { GameConfig } from '@/conf/GameConfig';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';
import { GuTower, type GuTowerRecord } from './GuTower';

/** The gu tower. */
export class GuTowerData extends Updater {
  guTowerMap: Record<number, GuTower | undefined> = {};
  /** Its floors from the first on. */
  guTowerList: GuTower[] = [];
  /** The player arranges his heroes for one of its points. */
  openGuTowerFormation = false;
  readonly #towers = new LastingObjects(GuTower);

  override setData({ guTowerList }: { guTowerList: GuTowerRecord[] }): void {
    const towers = this.#towers.renewAll(GameConfig.getSheetList('guTower', 'id'), guTowerList);
    this.guTowerMap = towers;
    this.guTowerList = Object.values(towers);
  }
}
