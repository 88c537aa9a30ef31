import { FightService } from '@/model/service/pve/fight/FightService';
import { AbstractPopupMediator } from '@/view';
import type { ArenaFightFormationOrderView } from './ArenaFightFormationOrderView';

/** It closes when the server has put the teams into their new order, unless the player has gone on changing it. */
export class ArenaFightFormationOrderViewMediator extends AbstractPopupMediator<ArenaFightFormationOrderView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.saveBtn.on('click', this, this.onSaveFormationOrder);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FIGHT_FORMATION_ORDER_UPDATE', () => this.view.attList.isUnchanged && this.removeMediator(this));
    for (const end of ['FIGHT_ENDED', 'RECONNECTED'] as const) this.onNotify(end, () => this.removeMediator(this));
  }

  private onSaveFormationOrder(): void {
    const { attList, record } = this.view;
    if (attList.isUnchanged) this.closeHandler();
    else this.getService(FightService).changeFormationOrder(record, attList.order);
  }
}
