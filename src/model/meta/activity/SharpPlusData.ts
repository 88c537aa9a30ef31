import { Updater } from '@/model/meta/Updater';

/** The score event of the whole server. */
export class SharpPlusData extends Updater {
  typeTipDic: Record<number, number> = {};
  /** The parts of it that run now. */
  runningKinds: number[] = [];

  isRunning(kind: number): boolean {
    return this.runningKinds.includes(kind);
  }
}
