import { GameData } from '@/model/meta/GameData';
import { DayEventService } from '../DayEventService';
import { REMOTE } from './openActivity';

const FEATURE = 17001;

declare module '@/core/mvc' {
  interface Answers {
    21811: number; // the kind of the seven days; 0: they are over. It comes with each new day, too
    21812: number; // the pack that was bought
    21813: number; // the award for points that was taken
  }
}

/** A new player's seven days of quests and packs. */
export class SevenDaysService extends DayEventService {
  protected readonly event = GameData.profile.activityData.sevenDays;
  protected readonly remote = REMOTE;

  override onRegister() {
    super.onRegister();
    this.onRpc(21811, this.setSevenDaysType);
    this.onRpc(21812, this.setBought);
    this.onRpc(21813, this.setTaken);
    this.onNotify('SEVEN_DAYS_QUESTS_HAND', this.checkTip);
  }

  protected countTip() {
    const reached = GameData.questsData.sevenDaysQuestsList.filter((quests) => quests.isCompassable());
    GameData.featureData.getFeature(FEATURE).setTipNum(reached.length + this.event.countDue());
  }

  private setSevenDaysType(type: number) {
    GameData.profile.activityData.sevenDaysType = type;
    GameData.featureData.openFeatureList(FEATURE);
    this.changed();
  }
}
