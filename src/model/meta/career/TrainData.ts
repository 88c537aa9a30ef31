import { GameConfig } from '@/conf/GameConfig';
import { refill } from '@/model/meta/refill';
import { Updater } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { TrainRoom, type TrainRoomRecord } from './TrainRoom';

/** All trainings last as long as one in this room. */
const FIRST_ROOM = 1001;

/** The training rooms. */
export class TrainData extends Updater {
  roomMap: Record<number, TrainRoom> = {};
  roomList: TrainRoom[] = [];
  /** Unlocking a room asks first, until the player wants no more of it in this login. */
  unlockCheck = true;

  override setData({ rooms }: { rooms: TrainRoomRecord[] }): void {
    const free = { formId: 0, endTime: 0, award: null };
    this.roomList = refill(this.roomMap, rooms, 'templateId', () => new TrainRoom(), free);
    for (const room of this.roomList) room.update();
  }

  get trainTime(): number {
    return GameConfig.getTrainTemplate(FIRST_ROOM)?.trainTime ?? 0;
  }

  getUseDesc(): string {
    return GameResource.fill('夥伴練功<#g>{0}小時<#n>，可獲得自身碎片', this.trainTime);
  }
}
