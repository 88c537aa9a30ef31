import { ChatType } from '@/conf/ChatConstants';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

export type HornRecord = Pick<HornMsg, 'content'> &
  Partial<Pick<HornMsg, 'id' | 'type' | 'sendTime' | 'startTime' | 'endTime' | 'displayType'>>;

/** News that runs through the bar at the top of the stage. Times are the server's, in ms. */
export class HornMsg extends Updater {
  /** It leaves no line in the chat. */
  static readonly BAR_ONLY = 1;

  id = 0;
  type: number = ChatType.SYSTEM;
  content = '';
  sendTime = 0;
  startTime = 0;
  /** 0: it never ends. */
  endTime = 0;
  /** When a waiting one is due. */
  nextTime = 0;
  displayType = 0;

  static of(record: HornRecord): HornMsg {
    const horn = new HornMsg();
    horn.setData(record);
    return horn;
  }

  get isOver(): boolean {
    return this.endTime > 0 && this.endTime <= DateUtil.now();
  }
}
