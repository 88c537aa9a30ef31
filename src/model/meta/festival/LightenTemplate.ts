import { ActivityId } from '@/conf/activity/ActivityId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';

/** What one task brings when the holiday finishes it. */
export interface LightenTask {
  featureId: number;
  name: string;
  /** Without it the player hasn't come far enough. */
  awardList?: Goods[];
}

export interface LightenRecord {
  awardItem: Goods;
  taskList: LightenTask[] | null;
}

/** What the relaxed holiday offers today: some jade, or several tasks finished at once. */
export class LightenTemplate {
  readonly awardItem: AwardItem;
  /** The features of the tasks. */
  readonly featureList: number[];

  constructor(private readonly record: LightenRecord) {
    this.awardItem = AwardItem.create(record.awardItem);
    this.featureList = record.taskList?.map(({ featureId }) => featureId) ?? [];
  }

  /** Whether the player may still have the holiday finish this task today. */
  static checkOneKeyFinishByFeatureId(featureId: number): boolean {
    const { activityData, festivalData } = GameData;
    const { holiday } = festivalData;
    if (!activityData.isActivityRunning(ActivityId.FESTIVAL_HOLIDAY) || holiday.isLightenReceived()) return false;
    return !!holiday.lightenTemplate?.featureList.includes(featureId);
  }

  getAwardItemListByFeatureId(featureId: number): LightenTask | null {
    return this.record.taskList?.find((task) => task.featureId === featureId) ?? null;
  }
}
