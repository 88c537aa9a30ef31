import { Updater } from './Updater';

/** The fight that is on, and the one that is replayed. */
export class FightData extends Updater {
  fight: any = null;
  replayFight: any = null;
  lastLoseTime = 0;
  private locked = false;

  /** No other fight starts until unlocked. */
  lock(): void {
    this.locked = true;
  }

  unLock(): void {
    this.locked = false;
  }

  isLock(): boolean {
    return this.locked;
  }
}
