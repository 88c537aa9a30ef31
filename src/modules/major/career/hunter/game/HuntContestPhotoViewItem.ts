import type { PreyTemplate } from '@/conf/career/PreyTemplate';
import { GameResource } from '@/utils/GameResource';
import { PreyItemView } from '../PreyItemView';
import { PreyTooltip } from '../PreyTooltip';

/** Also tells what the prey is worth in the contest. */
export class HuntContestPreyTooltip extends PreyTooltip {
  protected override describe(prey: PreyTemplate): string[] {
    return [...super.describe(prey), '<#g>基礎積分<#n>', GameResource.fill('{0}分', prey.baseScore)];
  }
}

export class HuntContestPhotoViewItem extends PreyItemView {
  override showName = false;

  constructor() {
    super();
    this.tooltipClass = HuntContestPreyTooltip;
  }
}
