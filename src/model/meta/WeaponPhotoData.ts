import { notBuilt } from '@/core/mvc';
import type { Item } from './Item';
import { Updater } from './Updater';

/** The handbook of the divine weapons. */
export class WeaponPhotoData extends Updater {
  photoMap: Record<number, any> = {};

  /** Enters a weapon that the player has just got. */
  newWarriorWeapon(_item: Item): void {
    notBuilt('WeaponPhotoData.newWarriorWeapon');
  }

  checkRedTip(): void {
    notBuilt('WeaponPhotoData.checkRedTip');
  }
}
