import { TipsView } from '@/core/ui';
import { AbstractPopupMediator } from '@/view';
import type { ArenaBestRankAwardView } from './ArenaBestRankAwardView';

export class ArenaBestRankAwardViewMediator extends AbstractPopupMediator<ArenaBestRankAwardView> {
  override closeOtherPopup = false;

  override onRemove(): void {
    for (const { id, num } of this.view.resultAction.extraAwardList ?? []) TipsView.showItemTip(id, String(num));
    super.onRemove();
  }
}
