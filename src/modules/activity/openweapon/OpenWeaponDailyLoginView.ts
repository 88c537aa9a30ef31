import { ActivityId } from '@/conf/activity/ActivityId';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { LoginBubblesView } from '../shared/LoginBubblesView';

/** The award of each day of the hunt. */
export class OpenWeaponDailyLoginView extends LoginBubblesView {
  constructor() {
    // Of several rows for a day the last one counts.
    const rows = GameConfig.getSheetList('openWeaponDailyLogin', 'id');
    super({
      picture: AssetsUtil.getOpenWeaponUrl('daily_bg.jpg'),
      bubble: AssetsUtil.getOpenWeaponUrl('contest_login_bubble.png'),
      days: [...new Map(rows.map((row) => [row.loginDay, row])).values()],
      logins: GameData.openWeaponData,
      stopTime: GameData.activityData.getActivity(ActivityId.OPEN_WEAPON)?.stopTime ?? 0,
    });
  }
}
