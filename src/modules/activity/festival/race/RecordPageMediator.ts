import type { Sprite } from '@/engine';
import { AbstractPopupMediator } from '@/view';

export class RecordPageMediator extends AbstractPopupMediator<Sprite & { layout(): void }> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
