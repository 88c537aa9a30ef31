import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanHallRecordView } from './ClanHallRecordView';

export class ClanHallRecordViewMediator extends AbstractPopupMediator<ClanHallRecordView> {
  override closeOtherPopup = false;

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
  }
}
