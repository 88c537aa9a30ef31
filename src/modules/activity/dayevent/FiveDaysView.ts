import { FIVE_DAYS } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { DayEventView } from './DayEventView';

/** After a merge: a page of its hub. */
export class FiveDaysView extends DayEventView {
  constructor() {
    super(GameData.profile.activityData.fiveDays, {
      picture: 'ui/bg/head/five_days.jpg',
      focus: 1,
      title: '五日目標',
      mark: '合',
    });
  }

  override createChildren(): void {
    super.createChildren();
    const { stopTime = 0 } = GameData.activityData.getActivity(FIVE_DAYS) ?? {};
    this.head.setTime(stopTime, { pattern: '<#g>{0}<#n>後結束' });
  }
}
