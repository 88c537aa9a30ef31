import { Updater } from '@/model/meta/Updater';

/** The gu towers. */
export class GuTowerData extends Updater {
  guTowerMap: Record<number, any> = {};
  guTowerList: any[] = [];
  /** The player arranges his heroes for a floor. */
  openGuTowerFormation = false;
}
