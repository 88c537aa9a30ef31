import { Updater } from '@/model/meta/Updater';

/** Team fights and the player's team. */
export class TeamPointData extends Updater {
  team: any = null;
  teamList: any[] = [];
  currentPoint: any = null;
  pointMap: Record<number, any> = {};
  pointGroupMap: Record<number, any> = {};
  inviteList: any[] = [];
  clearTeam = false;
  alertHandler: any = null;
  /** The player is ready for the team's next fight without being asked. */
  autoPrepareCheck = false;
}
