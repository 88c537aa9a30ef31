import { FeatureId } from '@/conf/feature/FeatureId';
import { FIVE_DAYS } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { DayEventService } from '../DayEventService';
import { REMOTE } from './mergeActivity';

declare module '@/core/mvc' {
  interface Answers {
    44431: null; // quests of another day have begun
    44432: number; // the pack that was bought
    44433: number; // the award for points that was taken
  }
}

/** Five days of quests and packs after a merge. */
export class FiveDaysService extends DayEventService {
  protected readonly event = GameData.profile.activityData.fiveDays;
  protected readonly remote = REMOTE;

  override onRegister() {
    super.onRegister();
    this.onRpc(44431, () => this.notify('MERGE_FIVE_DAYS_QUESTS_HAND'));
    this.onRpc(44432, this.setBought);
    this.onRpc(44433, this.setTaken);
    this.onNotify('MERGE_FIVE_DAYS_QUESTS_HAND', this.checkTip);
    this.onActivity(FIVE_DAYS, { start: this.reset, stop: this.reset });
  }

  protected countTip() {
    const isReached = GameData.questsData.fiveDaysQuestsList.some((quests) => quests.isCompassable());
    GameData.featureData.getFeature(FeatureId.FIVE_DAYS).setTipNum(Number(isReached) + this.event.countDue());
  }

  private reset() {
    this.event.dropData();
    this.changed();
  }
}
