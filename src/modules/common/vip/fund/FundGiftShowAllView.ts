import { CloseCountDown } from '@/component';
import type { Named } from '@/component/layout';
import type { FundGiftGroup } from '@/model/meta/activity/FundGiftGroup';
import { AbstractPopup } from '@/view';
import type layout from './FundGiftShowAllView.layout';
import { FundGiftItemView_Show, placeDays } from './fundDays';

export interface FundGiftShowAllView extends Named<typeof layout> {}

/** All that a fund brings on its twelve days. */
export class FundGiftShowAllView extends AbstractPopup {
  constructor(private readonly group: FundGiftGroup) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    for (const cell of placeDays(this.group.gifts, FundGiftItemView_Show)) this.dayPanel.addChild(cell);
    this.dayPanel.refresh();
    Object.assign(this.addChild(new CloseCountDown('beside')), { centerX: 0, bottom: -58 });
  }
}
