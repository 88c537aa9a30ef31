import type { AreaActivity } from './AreaActivity';
import { Updater } from './Updater';

/** The activities that several servers share. */
export class AreaActivityData extends Updater {
  activityMap: Record<number, AreaActivity> = {};
  activityList: AreaActivity[] = [];

  getAreaActivity(id: number): AreaActivity | null {
    return this.activityMap[id] ?? null;
  }

  isActivityRunning(id: number): boolean {
    return this.getAreaActivity(id)?.isRunning() ?? false;
  }
}
