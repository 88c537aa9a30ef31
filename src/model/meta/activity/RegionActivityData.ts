/*
 * Tells the shared collection which class to fill itself with, and looks one up by id, null if
 * absent.
 */
import { ActivityCollection } from './ActivityCollection';
import { RegionActivity } from './RegionActivity';

/** The activities of the whole region. */
export class RegionActivityData extends ActivityCollection<RegionActivity> {
  getRegionActivity(id: number): RegionActivity | null {
    return this.activityMap[id] ?? null;
  }

  protected create() {
    return new RegionActivity();
  }
}
