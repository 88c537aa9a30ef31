import { AreaArenaService } from '@/model/service/pve/trial/AreaArenaService';
import { AbstractPopupMediator } from '@/view';
import type { ArenaFormationOrderView } from './ArenaFormationOrderView';

/** It closes when the server has kept the new order, unless the player has gone on changing it. */
export class ArenaFormationOrderViewMediator extends AbstractPopupMediator<ArenaFormationOrderView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.confirmBtn.on('click', this, this.onSaveFormationOrder);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ARENA_SYNC_FORMATION', () => this.view.groupList.isUnchanged && this.removeMediator(this));
    this.onNotify('RECONNECTED', () => this.removeMediator(this));
  }

  private onSaveFormationOrder(): void {
    const { groupList } = this.view;
    if (groupList.isUnchanged) this.closeHandler();
    else this.getService(AreaArenaService).changeAreaFormationOrder(groupList.order);
  }
}
