import { ClanMemberService } from '@/model/service/common/clan/ClanMemberService';
import { AbstractPopupMediator } from '@/view';
import type { HornEditView } from '../HornEditView';
import { closeWithClan } from '../members';

export class ClanHallMemberHornViewMediator extends AbstractPopupMediator<HornEditView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.okBtn.on('click', null, () => this.getService(ClanMemberService).updateClanHorn(view.hornTextArea.text));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_HORN_EDIT_SUCC', this.closeHandler);
    closeWithClan(this);
  }
}
