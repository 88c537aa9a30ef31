/*
 * Turns the server's pushes about activities into notifications for the game. A full push (1301)
 * goes into the activity first, then the feature list is brought up to date, then a start or stop
 * is told, and ACTIVITY_UPDATE comes last; a stage push (1302) brings only the data and the
 * update. Pushes for an id that activityData does not know are dropped. After RECONNECTED the
 * changes that activityData has gathered are told in the same order, stop before update.
 */
import { type Answers, Service } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ActivityRecord } from '@/model/meta/activity/AbstractActivity';
import type { Activity } from '@/model/meta/activity/Activity';
import type { CircleGroup } from '@/model/meta/circle/CircleActivityGroupData';
import { GameData } from '@/model/meta/GameData';

declare module '@/core/mvc' {
  interface Answers {
    1301: ActivityRecord & { circleActivityGroupList?: CircleGroup[] | null };
    1302: ActivityRecord; // only the stage has changed
  }
  interface Notifications {
    ACTIVITY_START: Activity;
    /** After a reconnect the next run may be on already. Its data came with the profile: drop none while it `isRunning()`. */
    ACTIVITY_STOP: Activity;
    ACTIVITY_UPDATE: Activity;
  }
}

/** Follows the activities of the player's own server, and tells the game when one starts, changes or stops. */
export class ActivityService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(1301, this.setActivityUpdate);
    this.onRpc(1302, this.setActivityStageUpdate);
    this.onNotify('RECONNECTED', this.tellMissed);
  }

  /** With `init`, only a start is told. */
  checkActivityStatusChange(activity: Activity, init = false): void {
    if (activity.isRunning()) this.notify('ACTIVITY_START', activity);
    else if (!init && (activity.isWaiting() || activity.isClosed())) this.notify('ACTIVITY_STOP', activity);
  }

  private setActivityUpdate({ circleActivityGroupList, ...record }: Answers[1301]) {
    const activity = GameData.activityData.getActivity(record.id);
    if (!activity) return;
    // Has to be compared before setData brings the new status in.
    const statusChanged = activity.status !== record.status;
    activity.setData({ ...record, statusChanged });
    // Comes before the notifications, so that a listener to ACTIVITY_STOP already finds the tab
    // closed.
    GameData.featureData.openFeatureList();
    if (statusChanged) {
      // The groups go in before the start is told, so that its listeners can read them.
      for (const group of circleActivityGroupList?.filter(isOfOwnServer) ?? [])
        GameData.circleActivityGroupData.addGroup(group);
      this.checkActivityStatusChange(activity);
    }
    this.tellUpdate(activity);
    if (statusChanged && activity.isRunning() && !GameData.firstLoad) AssetsUtil.preLoadAll();
  }

  private setActivityStageUpdate(record: ActivityRecord) {
    const activity = GameData.activityData.getActivity(record.id);
    if (!activity) return;
    activity.setData({ ...record, statusChanged: false });
    this.tellUpdate(activity);
  }

  private tellMissed() {
    for (const [activity, change] of GameData.activityData.takeMissed()) {
      // No push sets it here, so it is set by hand: true for a stop, false for another change,
      // which brings only the update.
      activity.statusChanged = change === 'stop';
      if (activity.statusChanged) this.notify('ACTIVITY_STOP', activity);
      this.tellUpdate(activity);
    }
  }

  private tellUpdate(activity: Activity) {
    activity.update();
    this.notify('ACTIVITY_UPDATE', activity);
  }
}

/**
 * 'S1' and 's1' are the same server, 's11' is another.
 */
const isOfOwnServer = ({ sid }: CircleGroup) =>
  String(sid).toLowerCase() === String(GameData.profile.sid).toLowerCase();
