import { AlertContext, AlertView, CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { Mail } from '@/model/meta/mail/Mail';
import { MailService } from '@/model/service/common/mail/MailService';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopupMediator } from '@/view';
import { MailMsgCmd } from '../commands';
import type { MailView } from './MailView';
import { MailViewItem } from './MailViewItem';

export class MailViewMediator extends AbstractFullPopupMediator<MailView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.mailData);
    view.receiveBtn.on('click', this, this.receiveAll);
    view.deleteBtn.on('click', this, this.deleteRead);
    view.on(MailViewItem.E_OPEN, this, this.open);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(view.ruleType));
    this.getService(MailService).getMailList();
  }

  /** A letter counts as read once nothing in it waits any more. */
  private open(mail: Mail): void {
    if (!mail.isPending && !mail.readFlag) this.getService(MailService).readMail(mail.id);
    MailMsgCmd.start(mail);
  }

  private receiveAll(): void {
    const level = GameUtil.getMailReceiveLevel();
    if (GameData.profile.level < level) {
      TipsView.showAlert(GameResource.fill('達到{0}後開啟該功能！', GameUtil.getShowLevel(level)));
      return;
    }
    const ids = idsOf((mail) => mail.isPending);
    if (ids.length) this.getService(MailService).attach(ids, true);
    else TipsView.showAlert('當前沒有可領取的附件！');
  }

  private deleteRead(): void {
    const ids = idsOf((mail) => mail.isDone);
    if (!ids.length) {
      TipsView.showAlert('所有已讀信件已刪除！');
      return;
    }
    const sure = () => this.getService(MailService).deleteMail(ids);
    AlertView.confirm(new AlertContext('是否確認刪除所有已讀信件？', sure, null, 'center'));
  }
}

const idsOf = (isMeant: (mail: Mail) => boolean) => GameData.mailData.mailList.filter(isMeant).map(({ id }) => id);
