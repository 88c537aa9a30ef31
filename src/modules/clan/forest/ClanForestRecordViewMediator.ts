import { ClanForestService } from '@/model/service/common/clan/ClanForestService';
import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanForestRecordView } from './ClanForestRecordView';

export class ClanForestRecordViewMediator extends AbstractPopupMediator<ClanForestRecordView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.getService(ClanForestService).getForestRecord();
  }

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
    this.onNotify('CLAN_FOREST_RECORD_UPDATE', () => this.view.drawRecordList());
  }

  override onReconnected(): void {
    if (!this.removed) this.getService(ClanForestService).getForestRecord();
  }
}
