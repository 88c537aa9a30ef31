import { Updater } from '@/model/meta/Updater';

/** Resonance between heroes. */
export class ResonateData extends Updater {
  resonateList: any[] = [];
  resonateTip = false;
  lastOperateTime = 0;
}
