import { Updater } from '@/model/meta/Updater';

export interface CircleGroup {
  activityId: number;
  /** The server that takes this group. */
  sid: string | number;
  group: number;
}

/** Some activities run in groups, each with entries of its own: which one the player's server takes. */
export class CircleActivityGroupData extends Updater {
  groupMap: Record<number, CircleGroup> = {};

  getGroup(activityId: number): CircleGroup | null {
    return this.groupMap[activityId] ?? null;
  }

  addGroup(record: CircleGroup): void {
    this.groupMap[record.activityId] = record;
  }

  override setData(records: CircleGroup[]): void {
    this.groupMap = {};
    for (const record of records) this.addGroup(record);
  }
}
