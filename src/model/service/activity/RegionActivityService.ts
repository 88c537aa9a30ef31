/*
 * Takes the state of an activity that answer 1721 brings, and lets the base class store it in
 * regionActivityData and announce what has changed. The declarations give that answer and the four
 * notifications their types.
 */
import type { ActivityRecord } from '@/model/meta/activity/AbstractActivity';
import type { RegionActivity } from '@/model/meta/activity/RegionActivity';
import { GameData } from '@/model/meta/GameData';
import { type ActivityNews, SharedActivityService } from './SharedActivityService';

declare module '@/core/mvc' {
  interface Answers {
    1721: ActivityRecord;
  }
  interface Notifications {
    REGION_ACTIVITY_START: RegionActivity;
    /** After a reconnect the next run may be on already. */
    REGION_ACTIVITY_STOP: RegionActivity;
    REGION_ACTIVITY_UPDATE: RegionActivity;
    REGION_ACTIVITY_STAGE_CHANGE: RegionActivity;
  }
}

/** Follows the activities of the whole region. */
export class RegionActivityService extends SharedActivityService<RegionActivity> {
  protected readonly activities = GameData.regionActivityData;
  protected readonly updateCode = 1721;

  /**
   * 'STOP' becomes REGION_ACTIVITY_STOP, so a new kind of news needs its entry in Notifications.
   */
  protected tell(news: ActivityNews, activity: RegionActivity) {
    this.notify(`REGION_ACTIVITY_${news}`, activity);
  }
}
