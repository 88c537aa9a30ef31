/*
 * Finds an activity by id, null for an unknown one, and supplies the objects that
 * ActivityCollection refills.
 */
import { Activity } from './Activity';
import { ActivityCollection } from './ActivityCollection';

/** The activities of the player's server. */
export class ActivityData extends ActivityCollection<Activity> {
  getActivity(id: number): Activity | null {
    return this.activityMap[id] ?? null;
  }

  protected create() {
    return new Activity();
  }
}
