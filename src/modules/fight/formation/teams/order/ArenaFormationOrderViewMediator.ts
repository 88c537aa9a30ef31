import { AreaArenaService } from '@/model/service/pve/trial/AreaArenaService';
import { AbstractPopupMediator } from '@/view';
import type { ArenaFormationOrderView } from './ArenaFormationOrderView';

/** It closes when the server has kept the new order. */
export class ArenaFormationOrderViewMediator extends AbstractPopupMediator<ArenaFormationOrderView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.confirmBtn.on('click', this, this.onSaveFormationOrder);
  }

  override listNotify(): void {
    super.listNotify();
    for (const end of ['AREA_ARENA_SYNC_FORMATION', 'RECONNECTED'] as const) {
      this.onNotify(end, () => this.removeMediator(this));
    }
  }

  private onSaveFormationOrder(): void {
    const { groupList } = this.view;
    if (groupList.isUnchanged) this.closeHandler();
    else this.getService(AreaArenaService).changeAreaFormationOrder(groupList.order);
  }
}
