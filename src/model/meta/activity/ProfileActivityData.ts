import { Updater } from '@/model/meta/Updater';

/** The player's own records of activities. The activities themselves are in `GameData.activityData`. */
export class ProfileActivityData extends Updater {
  feastItemList: any[] = [];
  ejectedTeamPoints: number[] = [];
  demonEnterList: number[] = [];
  /** NT$ paid today and in all. */
  todayRecharge = 0;
  totalRecharge = 0;
}
