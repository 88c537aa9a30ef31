import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';
import { DayEventView } from './DayEventView';

/** A new player's days. It closes when they are over. */
export class SevenDaysView extends DayEventView {
  constructor() {
    super(GameData.profile.activityData.sevenDays, {
      picture: 'ui/bg/head/seven_goals.jpg',
      focus: 1,
      title: '七日目標',
      mark: '七',
    });
  }

  override createChildren(): void {
    super.createChildren();
    const { createTime, activityData } = GameData.profile;
    const { limitDayEnd = 0 } = GameConfig.getSevenDaysTypeTemplate(activityData.sevenDaysType) ?? {};
    this.head.setTime(DateUtil.getDailyZero(createTime) + limitDayEnd * DAY, { format: GameResource.getFormatTimeDMS });
  }

  override refresh(): void {
    if (GameData.profile.activityData.sevenDaysType > 0) super.refresh();
    else this.onClose();
  }
}
