import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanHallRecordView } from './ClanHallRecordView';

export class ClanHallRecordViewMediator extends AbstractPopupMediator<ClanHallRecordView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
  }
}
