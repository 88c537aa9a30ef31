import type { SharpPlusBossAwardTemplate } from '@/conf/activity/SharpPlusBossAwardTemplate';
import { Updater } from '@/model/meta/Updater';

/** The score event of the whole server. */
export class SharpPlusData extends Updater {
  typeTipDic: Record<number, number> = {};
  /** The parts of it that run now. */
  runningKinds: number[] = [];

  /** The highest tier of damage that the player has reached today. The day's damage isn't kept yet. */
  getLastBossAwardTemplate(): SharpPlusBossAwardTemplate | null {
    return null;
  }

  isRunning(kind: number): boolean {
    return this.runningKinds.includes(kind);
  }
}
