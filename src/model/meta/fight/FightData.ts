import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import type { FightInit, FightRecord } from './FightRecord';

/** The fight that is on, and the one that is replayed. */
export class FightData extends Updater {
  /** The one fight that shows. */
  fight: FightRecord | null = null;
  /** Waits between two waves, while the player arranges his warriors. */
  formationPause = false;
  /** Watched again as soon as the fight that shows has ended. */
  replayFight: FightInit | null = null;
  /** The first lost fight of a day is remembered (ms). */
  lastLoseTime = 0;
  private locked = false;

  /** A player who comes back after a lost connection finds his fight as he left it. */
  override dropData(): void {
    if (!GameData.reconnect) super.dropData();
  }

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
