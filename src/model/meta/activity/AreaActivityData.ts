/*
 * Keeps shared activities in a map apart from the server's own, as ids of the two kinds overlap;
 * unknown ids give null.
 */
import { ActivityCollection } from './ActivityCollection';
import { AreaActivity } from './AreaActivity';

/** The activities that several servers share. */
export class AreaActivityData extends ActivityCollection<AreaActivity> {
  getAreaActivity(id: number): AreaActivity | null {
    return this.activityMap[id] ?? null;
  }

  protected create() {
    return new AreaActivity();
  }
}
