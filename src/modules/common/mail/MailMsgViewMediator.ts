import { GameData } from '@/model/meta/GameData';
import type { Mail } from '@/model/meta/mail/Mail';
import { MailService } from '@/model/service/common/mail/MailService';
import { AbstractPopupMediator } from '@/view';
import { MailMsgView } from './MailMsgView';

/** Lies over the list of letters. */
export class MailMsgViewMediator extends AbstractPopupMediator<MailMsgView> {
  override closeOtherPopup = false;
  override hideNavigator = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(MailService);
    view.on(MailMsgView.E_RECEIVE, null, ({ id }: Mail) => service.attach([id], false));
    view.on(MailMsgView.E_DELETE, null, ({ id }: Mail) => service.deleteMail([id]));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MAIL_DELETE_SUCC', this.checkDeleted);
  }

  private checkDeleted(): void {
    if (!GameData.mailData.mailMap[this.view.mail.id]) this.closeHandler();
  }
}
