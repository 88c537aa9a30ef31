import { AbstractPopupMediator } from '@/view';
import type { GuMuMoodView } from './GuMuMoodView';

export class GuMuMoodViewMediator extends AbstractPopupMediator<GuMuMoodView> {
  override onRegister(): void {
    super.onRegister();
    this.view.okBtn.on('click', this, this.closeHandler);
  }
}
