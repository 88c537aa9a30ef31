import { AbstractPopupMediator } from '@/view';
import type { QuestsLastMajorView } from './QuestsLastMajorView';

export class QuestsLastMajorViewMediator extends AbstractPopupMediator<QuestsLastMajorView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
