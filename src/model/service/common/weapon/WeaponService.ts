import { notBuilt, Service } from '@/core/mvc';

/** The divine weapons: who wears which, their stars and their forge. */
export class WeaponService extends Service {
  checkWeaponEquipRed(): void {
    notBuilt('WeaponService.checkWeaponEquipRed');
  }
}
