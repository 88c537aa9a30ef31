import { ArenaService } from '@/model/service/pve/trial/ArenaService';
import { AbstractPopupMediator } from '@/view';
import type { ArenaRecordView } from './ArenaRecordView';

export class ArenaRecordViewMediator extends AbstractPopupMediator<ArenaRecordView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.getService(ArenaService).getRecordList();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ARENA_INIT_RECORD', ({ data }) => this.view.setData([...data].sort((a, b) => b.time - a.time)));
  }

  override onReconnected(): void {
    this.getService(ArenaService).getRecordList();
  }
}
