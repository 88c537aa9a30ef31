import { AbstractPopupMediator } from '@/view';
import type { AreaArenaRecordView } from './AreaArenaRecordView';

export class AreaArenaRecordViewMediator extends AbstractPopupMediator<AreaArenaRecordView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
