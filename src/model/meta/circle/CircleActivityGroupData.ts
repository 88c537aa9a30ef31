import { Updater } from '@/model/meta/Updater';

/** The groups in which the recurring activities run. */
export class CircleActivityGroupData extends Updater {
  groupMap: Record<number, any> = {};

  getGroup(id: number): any {
    return this.groupMap[id] ?? null;
  }
}
