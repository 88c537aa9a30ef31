import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

export interface ActivityRecord {
  id: number;
  status: number;
  stage?: number;
  launchTime: number;
  stopTime: number;
  nextOpenTime: number;
  runCount: number;
  statusPre?: boolean;
}

/** An activity with the run that is on; while it waits, with the next one. Times are the server's, in ms. */
export abstract class AbstractActivity extends Updater {
  static readonly WAITING = 1;
  static readonly RUNNING = 2;
  static readonly CLOSED = 3;

  /** The name of its sheet. The ids of the kinds overlap. */
  abstract readonly kind: string;

  id = 0;
  status = 0;
  /** The last push was a start or a stop. */
  statusChanged = false;
  /** What it means is each activity's own. */
  stage = 0;
  launchTime = 0;
  stopTime = 0;
  /** 0: there is no further run. */
  nextOpenTime = 0;
  /** How many runs came before this one. */
  runCount = 0;

  abstract getTemplate(): { name: string } | null;

  /** What has no stage or no further run, or has left the time before it, may say nothing of that. */
  override setData({
    stage = 0,
    nextOpenTime = 0,
    statusPre = false,
    ...record
  }: Partial<ActivityRecord & { statusChanged: boolean }>): void {
    super.setData({ ...record, stage, nextOpenTime, statusPre });
  }

  isWaiting(): boolean {
    return this.status === AbstractActivity.WAITING;
  }

  isRunning(): boolean {
    return this.status === AbstractActivity.RUNNING;
  }

  isClosed(): boolean {
    return this.status === AbstractActivity.CLOSED;
  }

  /** 1 on the day of the launch, and one more at each midnight; 0 before the launch. */
  getPassDay(): number {
    if (this.isWaiting() || this.launchTime <= 0) return 0;
    // The phone's clock may be a moment behind the server that has just launched it.
    return Math.max(this.isRunning() ? 1 : 0, DateUtil.getOffsetOfTowDate(this.launchTime, DateUtil.now()) + 1);
  }

  getActivityNextOpenTime(): number {
    return this.nextOpenTime;
  }

  getDebugToolData() {
    const { kind, id, status, stage, launchTime, stopTime } = this;
    const name = this.getTemplate()?.name ?? '';
    return { key: `${kind}${id}`, kind, id, name, status, stage, launchTime, stopTime };
  }
}
