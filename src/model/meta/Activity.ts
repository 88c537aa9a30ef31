import { Updater } from './Updater';

/** One run of an activity. Times are the server's, in ms. */
export class Activity extends Updater {
  static readonly WAITING = 0;
  static readonly RUNNING = 1;
  static readonly CLOSED = 2;

  id = 0;
  status = Activity.WAITING;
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
