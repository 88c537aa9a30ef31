import { Updater } from './Updater';

/** Resonance between heroes. */
export class ResonateData extends Updater {
  resonateList: any[] = [];
  resonateTip = false;
  lastOperateTime = 0;
}
