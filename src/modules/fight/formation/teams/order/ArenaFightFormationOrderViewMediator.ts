import { AbstractPopupMediator, holdButton } from '@/view';
import type { ArenaFightFormationOrderView } from './ArenaFightFormationOrderView';

/** It closes when the server has put the teams into their new order. */
export class ArenaFightFormationOrderViewMediator extends AbstractPopupMediator<ArenaFightFormationOrderView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.saveBtn.on('click', this, this.onSaveFormationOrder);
  }

  override listNotify(): void {
    super.listNotify();
    for (const end of ['FIGHT_FORMATION_ORDER_UPDATE', 'FIGHT_ENDED', 'RECONNECTED'] as const) {
      this.onNotify(end, () => this.removeMediator(this));
    }
  }

  private onSaveFormationOrder(): void {
    const { attList, record, saveBtn } = this.view;
    if (attList.isUnchanged) {
      this.closeHandler();
      return;
    }
    holdButton(saveBtn, 'changeFormationOrder', 'FIGHT_FORMATION_ORDER_UPDATE');
    this.rpc('fightRO', 'changeFormationOrder', [record.data.id, attList.order]);
  }
}
