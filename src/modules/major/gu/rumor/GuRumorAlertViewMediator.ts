import { GuRumorService } from '@/model/service/common/gu/GuRumorService';
import { AbstractPopupMediator } from '@/view';
import type { GuRumorAlertView } from './GuRumorAlertView';

export class GuRumorAlertViewMediator extends AbstractPopupMediator<GuRumorAlertView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(GuRumorService);
    const { id } = view.guRumor;
    view.shareBtn.on('click', null, () => service.openShareGuRumor(id));
    view.yesBtn.on('click', this, () => {
      service.guRumorReceive(id);
      this.closeHandler();
    });
  }
}
