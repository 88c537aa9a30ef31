import { Updater } from '@/model/meta/Updater';

/** One run of an activity. Times are the server's, in ms. */
export class Activity extends Updater {
  static readonly WAITING = 1;
  static readonly RUNNING = 2;
  static readonly CLOSED = 3;

  id = 0;
  status = 0;
  stage = 0;
  launchTime = 0;
  stopTime = 0;
  runCount = 0;

  isWaiting(): boolean {
    return this.status === Activity.WAITING;
  }

  isRunning(): boolean {
    return this.status === Activity.RUNNING;
  }

  isClosed(): boolean {
    return this.status === Activity.CLOSED;
  }
}
