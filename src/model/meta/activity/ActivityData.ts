import { Updater } from '@/model/meta/Updater';
import type { Activity } from './Activity';

/** The activities of the player's server. */
export class ActivityData extends Updater {
  activityMap: Record<number, Activity> = {};
  activityList: Activity[] = [];

  getActivity(id: number): Activity | null {
    return this.activityMap[id] ?? null;
  }

  isActivityRunning(id: number): boolean {
    return this.getActivity(id)?.isRunning() ?? false;
  }
}
