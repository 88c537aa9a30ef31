import { AbstractPopupMediator } from '@/view';
import type { OneTouchFinishView } from './OneTouchFinishView';

export class OneTouchFinishViewMediator extends AbstractPopupMediator<OneTouchFinishView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
