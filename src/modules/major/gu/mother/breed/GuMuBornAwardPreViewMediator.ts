import { AbstractPopupMediator } from '@/view';
import type { GuMuBornAwardPreView } from './GuMuBornAwardPreView';

export class GuMuBornAwardPreViewMediator extends AbstractPopupMediator<GuMuBornAwardPreView> {
  override onRegister(): void {
    super.onRegister();
    this.view.okBtn.on('click', this, this.closeHandler);
  }
}
