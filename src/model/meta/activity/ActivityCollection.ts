import { refill } from '@/model/meta/refill';
import { Updater } from '@/model/meta/Updater';
import type { AbstractActivity, ActivityRecord } from './AbstractActivity';

/** What has become of a run while the connection was lost. */
export type MissedChange = 'stop' | 'stage';

/** All activities of one kind. Screens know them by identity, so a login that comes back refills the same objects. */
export abstract class ActivityCollection<A extends AbstractActivity> extends Updater {
  activityMap: Record<number, A> = {};
  activityList: A[] = [];

  private missed = new Map<A, MissedChange>();

  protected abstract create(): A;

  isActivityRunning(id: number): boolean {
    return this.activityMap[id]?.isRunning() ?? false;
  }

  override setData(records: ActivityRecord[]): void {
    const running = this.activityList.filter((activity) => activity.isRunning());
    const before = running.map((activity) => ({ activity, runCount: activity.runCount, stage: activity.stage }));
    this.activityList = refill<AbstractActivity, 'id', ActivityRecord>(this.activityMap, records, 'id', () =>
      this.create(),
    ) as A[];
    for (const { activity, runCount, stage } of before) {
      if (!activity.isRunning() || activity.runCount !== runCount) this.missed.set(activity, 'stop');
      else if (activity.stage !== stage) this.missed.set(activity, 'stage');
    }
  }

  /** Tells each once. */
  takeMissed(): Map<A, MissedChange> {
    const { missed } = this;
    this.missed = new Map();
    return missed;
  }
}
