import { ItemView } from '@/component';
import { FishContestTooltip } from './FishContestTooltip';

/** A fish of the contest: a press tells what it is worth there. */
export class FishContestItemView extends ItemView {
  override showNum = false;

  constructor() {
    super(104, 96);
    this.tooltipClass = FishContestTooltip;
  }
}
