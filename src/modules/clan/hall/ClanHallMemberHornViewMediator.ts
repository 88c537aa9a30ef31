import { ClanMemberService } from '@/model/service/common/clan/ClanMemberService';
import { AbstractPopupMediator } from '@/view';
import type { HornEditView } from '../HornEditView';
import { closeWithClan } from '../members';

export class ClanHallMemberHornViewMediator extends AbstractPopupMediator<HornEditView> {
  override closeOtherPopup = false;
  private sent = '';

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.okBtn.on('click', this, () => {
      this.sent = view.hornTextArea.text;
      this.getService(ClanMemberService).updateClanHorn(this.sent);
    });
  }

  override listNotify(): void {
    super.listNotify();
    // He may have written on since.
    this.onNotify('CLAN_HORN_EDIT_SUCC', () => this.view.hornTextArea.text === this.sent && this.closeHandler());
    closeWithClan(this);
  }
}
