import { AbstractPopupMediator } from '@/view';
import type { AgeTipsView } from './AgeTipsView';

export class AgeTipsViewMediator extends AbstractPopupMediator<AgeTipsView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
