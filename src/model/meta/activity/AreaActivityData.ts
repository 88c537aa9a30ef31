import { Updater } from '@/model/meta/Updater';
import type { AreaActivity } from './AreaActivity';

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
