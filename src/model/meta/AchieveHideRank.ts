import { RoleData } from './RoleData';
import { Updater } from './Updater';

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
