/*
 * Sends the request to empty the slot when the player confirms, then closes the popup.
 */
import { ResonateService } from '@/model/service/common/warrior/ResonateService';
import { AbstractPopupMediator } from '@/view';
import type { ResonateTroughClearView } from './ResonateTroughClearView';

export class ResonateTroughClearViewMediator extends AbstractPopupMediator<ResonateTroughClearView> {
  override onRegister(): void {
    super.onRegister();
    this.view.okBtn.on('click', this, this.clearWarrior);
  }

  private clearWarrior(): void {
    const { warriorId, templateId } = this.view.trough;
    // A slot without a hero has no positive id; then nothing is sent and the popup stays open.
    if (warriorId <= 0) return;
    this.getService(ResonateService).downResonateTrough(templateId);
    // Closes at once, without waiting for the answer.
    this.closeHandler();
  }
}
