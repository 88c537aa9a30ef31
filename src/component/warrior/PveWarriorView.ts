import { PveWarriorToolTip } from '../tooltip/PveWarriorToolTip';
import { WarriorView } from './WarriorView';

/** A fighter who is nobody's hero: a demon, a guard, a stranger. */
export class PveWarriorView extends WarriorView {
  constructor(cellSize?: number, contentSize?: number, showLevel?: boolean) {
    super(cellSize, contentSize, showLevel);
    this.showStar = false;
    this.tooltipClass = PveWarriorToolTip;
  }
}
