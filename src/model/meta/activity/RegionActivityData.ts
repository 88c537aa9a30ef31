import { Updater } from '@/model/meta/Updater';
import type { RegionActivity } from './RegionActivity';

/** The activities of the whole region. */
export class RegionActivityData extends Updater {
  activityMap: Record<number, RegionActivity> = {};
  activityList: RegionActivity[] = [];

  getRegionActivity(id: number): RegionActivity | null {
    return this.activityMap[id] ?? null;
  }

  isActivityRunning(id: number): boolean {
    return this.getRegionActivity(id)?.isRunning() ?? false;
  }
}
