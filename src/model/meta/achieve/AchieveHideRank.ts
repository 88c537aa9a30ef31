/*
 * Holds one row of the ranking by hidden achievements and copies its identity and looks into a new
 * RoleData at each call, leaving out the count.
 */
import { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';

/** A player who has found many hidden achievements. */
export class AchieveHideRank extends Updater {
  profileId = 0;
  name = '';
  bodyAssets = 0;
  weaponAssets = 0;
  hideAchieveCount = 0;

  getRoleData(): RoleData {
    const role = new RoleData();
    role.id = this.profileId;
    role.name = this.name;
    role.bodyAssets = this.bodyAssets;
    role.weaponAssets = this.weaponAssets;
    return role;
  }
}
