/*
 * Sends the picked partner into the slot through the service and closes the popup, or shows a hint
 * and leaves it open if nobody is picked.
 */
import { TipsView } from '@/core/ui';
import { ResonateService } from '@/model/service/common/warrior/ResonateService';
import { AbstractPopupMediator } from '@/view';
import type { ResonateTroughSelectView } from './ResonateTroughSelectView';

export class ResonateTroughSelectViewMediator extends AbstractPopupMediator<ResonateTroughSelectView> {
  override onRegister(): void {
    super.onRegister();
    this.view.okBtn.on('click', this, this.place);
  }

  override onReconnected(): void {
    // The slot may have changed while the connection was down; a choice makes sense only for one
    // that is still free.
    if (this.view.trough.state === 'free') this.view.draw();
    else this.closeHandler();
  }

  private place(): void {
    const { grid, trough } = this.view;
    const warrior = grid.pickedInSight;
    if (!warrior) {
      TipsView.showAlert('請選擇夥伴');
      return;
    }
    this.getService(ResonateService).addTroughWarrior(trough.templateId, warrior.templateId);
    this.closeHandler();
  }
}
