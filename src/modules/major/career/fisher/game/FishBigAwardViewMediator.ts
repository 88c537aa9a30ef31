import { GuideView, TipsView } from '@/core/ui';
import { AbstractPopupMediator } from '@/view';
import type { FishBigAwardCmd } from '../../../commands';
import type { FishBigAwardAlert } from './FishBigAwardAlert';

export class FishBigAwardViewMediator extends AbstractPopupMediator<FishBigAwardAlert, FishBigAwardCmd> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideItemUse = true;

  override onRemove(): void {
    const { templateId, num } = this.command.context.item;
    super.onRemove();
    TipsView.showItemTip(templateId, String(num));
    GuideView.check();
  }
}
