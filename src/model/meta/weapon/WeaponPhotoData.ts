import { notBuilt } from '@/core/mvc';
import type { Item } from '@/model/meta/item/Item';
import { Updater } from '@/model/meta/Updater';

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
