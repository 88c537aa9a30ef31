import { PreLoginGameMediator } from '../PreLoginGameMediator';
import type { RemoveFloorView } from './RemoveFloorView';

export class RemoveFloorViewMediator extends PreLoginGameMediator<RemoveFloorView> {
  override onRegister(): void {
    super.onRegister();
    this.view.exitBtn.on('click', this.view, this.view.onClose);
    this.view.start();
  }
}
