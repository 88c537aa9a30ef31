import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import type { Mail } from '@/model/meta/mail/Mail';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './MailMsgView.layout';
import { MailMsgViewItem } from './MailMsgViewItem';

const LONGEST_TITLE = 19;

export interface MailMsgView extends Named<typeof layout> {}

/** One letter, to be read, emptied and thrown away. */
export class MailMsgView extends AbstractPopup {
  /** Each with the letter. */
  static readonly E_RECEIVE = 'E_RECEIVE';
  static readonly E_DELETE = 'E_DELETE';

  constructor(readonly mail: Mail) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { mail, attachList, attachView, textPanel } = this;
    this.nameLabel.text = GameResource.getShortStr(mail.title, LONGEST_TITLE);
    this.timeLabel.text = DateUtil.format(mail.sendTime, '{YYYY}-{MM}-{DD} {hh}:{mm}');
    this.textLabel.text = mail.content;
    attachList.itemRender = MailMsgViewItem;
    attachView.visible = mail.attachment.length > 0;
    // Without attachments the text has their place, too.
    if (!attachView.visible) textPanel.height += attachView.height;
    this.receiveBtn.on('click', null, () => Dispatcher.dispatch(this, MailMsgView.E_RECEIVE, mail));
    this.deleteBtn.on('click', null, () => Dispatcher.dispatch(this, MailMsgView.E_DELETE, mail));
    mail.onUpdate(this, this.draw);
    this.draw();
  }

  /** What still holds something can't be thrown away. */
  private draw(): void {
    const { isPending, attachment } = this.mail;
    this.attachList.array = attachment;
    this.receiveBtn.visible = isPending;
    this.deleteBtn.visible = !isPending;
  }
}
