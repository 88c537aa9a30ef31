import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** What befalls a crop while it grows. */
export class FarmEvent extends Updater {
  static readonly WORMS = 1;
  static readonly DROUGHT = 2;

  type = 0;
  /** ms; until then nothing shows. */
  startTime = 0;
  /** Somebody has seen to it. */
  finished = false;

  isOn(): boolean {
    return !this.finished && this.startTime <= DateUtil.now();
  }
}
