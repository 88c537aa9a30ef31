import { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** It blinks for so long before it is gone. */
const LAST_CALL_MS = 10_000;

export interface GratuityRecord {
  id: number;
  /** The table on which it lies. */
  templateId: number;
  bodyAssets: number;
  finishTime: number;
  /** Item → count. */
  awardsMap: Record<number, number>;
}

/** A tip that a guest has left on a table. */
export class InnGratuity extends Updater {
  id = 0;
  templateId = 0;
  bodyAssets = 0;
  finishTime = 0;
  awardsMap: Record<number, number> = {};
  received = false;
  /** Its figure has begun to blink. */
  shanShuoing = false;

  isAlive(): boolean {
    return !this.received && DateUtil.now() < this.finishTime;
  }

  isShanShuo(): boolean {
    return this.isAlive() && this.finishTime - DateUtil.now() <= LAST_CALL_MS;
  }

  getRoleData(): RoleData {
    return Object.assign(new RoleData(), { id: this.id, bodyAssets: this.bodyAssets });
  }
}
