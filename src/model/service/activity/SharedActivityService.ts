/*
 * Applies incoming activity records to a collection and tells listeners what has changed. A
 * subclass names the collection and the code of the answer, and sends the news in its tell. A
 * record is stored before anything is told, and after a reconnect the changes that takeMissed
 * yields are told too.
 */
import { Service } from '@/core/mvc';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { AbstractActivity, ActivityRecord } from '@/model/meta/activity/AbstractActivity';
import type { ActivityCollection } from '@/model/meta/activity/ActivityCollection';
import { GameData } from '@/model/meta/GameData';

export type ActivityNews = 'START' | 'STOP' | 'UPDATE' | 'STAGE_CHANGE';

/** Follows activities that several servers share, in an area or in a region. */
export abstract class SharedActivityService<A extends AbstractActivity> extends Service {
  protected abstract readonly activities: ActivityCollection<A>;
  /** The answer that brings the new state of one of them. */
  protected abstract readonly updateCode: 1701 | 1721;

  override onRegister() {
    super.onRegister();
    this.onRpc(this.updateCode, this.setUpdate);
    this.onNotify('RECONNECTED', this.tellMissed);
  }

  /**
   * A status that is neither running, waiting nor closed is told to nobody.
   */
  checkActivityStatusChange(activity: A): void {
    if (activity.isRunning()) this.tell('START', activity);
    else if (activity.isWaiting() || activity.isClosed()) this.tell('STOP', activity);
  }

  protected abstract tell(news: ActivityNews, activity: A): void;

  private setUpdate(record: ActivityRecord): void {
    const activity: A | undefined = this.activities.activityMap[record.id];
    // Both comparisons need the old values, so they come before setData; a record without a stage
    // counts as stage 0.
    const statusChanged = activity?.status !== record.status;
    const stageChanged = activity?.stage !== (record.stage ?? 0);
    (activity as AbstractActivity | undefined)?.setData({ ...record, statusChanged });
    // Those who hear of it ask for its features.
    GameData.featureData.openFeatureList();
    if (!activity) return;
    activity.update();
    if (statusChanged) this.checkActivityStatusChange(activity);
    else this.tell('UPDATE', activity);
    // A record with a new status and a new stage gives two pieces of news, for example START, then
    // STAGE_CHANGE.
    if (!stageChanged) return;
    this.tell('STAGE_CHANGE', activity);
    if (activity.isRunning()) AssetsUtil.preLoadAll();
  }

  private tellMissed() {
    for (const [activity, change] of this.activities.takeMissed()) {
      // Whatever is not 'stop' counts as a change of stage.
      activity.statusChanged = change === 'stop';
      activity.update();
      this.tell(activity.statusChanged ? 'STOP' : 'STAGE_CHANGE', activity);
    }
  }
}
