import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** A card that the player pays for, and that is valid for a while. Times are ms. */
export class Card extends Updater {
  static readonly MONTH = 1;
  static readonly PRIVILEGE = 2;

  /** Of a month card; 0: never bought. */
  level = 0;
  activateTime = 0;
  endTime = 0;
  /** When the daily award was last taken. */
  receiveTime = 0;

  constructor(readonly type: number) {
    super();
  }

  isActivate(): boolean {
    return this.endTime > DateUtil.now();
  }
}
