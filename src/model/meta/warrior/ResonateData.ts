import { Updater } from '@/model/meta/Updater';

/** Resonance between heroes. */
export class ResonateData extends Updater {
  resonateList: any[] = [];
  /** What waits there: under 1 a level that can be paid, under 2 places to fill. */
  resonateTip: Record<number, number> = {};
  lastOperateTime = 0;
}
