import type { Named } from '@/component/layout';
import { Dispatcher } from '@/engine';
import type { Mail } from '@/model/meta/mail/Mail';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './MailMsgView.layout';
import { MailMsgViewItem } from './MailMsgViewItem';

const LONGEST_TITLE = 19;
/** A letter is as high as its text, within these; the rest scrolls. */
const TEXT = { least: 130, most: 420, mostWithGifts: 230 };
/** On the sheet, above its text and below it. */
const SHEET_RIM = 108 + 104;
/** The button, with the room around it. */
const FOOT = 132;
const GAP = 18;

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
    const { mail, attachList, attachView } = this;
    this.nameLabel.text = GameResource.getShortStr(mail.title, LONGEST_TITLE);
    this.timeLabel.text = DateUtil.format(mail.sendTime, '{YYYY}-{MM}-{DD} {hh}:{mm}');
    this.textLabel.text = mail.content;
    attachList.itemRender = MailMsgViewItem;
    attachView.visible = mail.attachment.length > 0;
    this.arrange(attachView.visible);
    this.receiveBtn.on('click', null, () => Dispatcher.dispatch(this, MailMsgView.E_RECEIVE, mail));
    this.deleteBtn.on('click', null, () => Dispatcher.dispatch(this, MailMsgView.E_DELETE, mail));
    mail.onUpdate(this, this.draw);
    this.draw();
  }

  private arrange(hasGifts: boolean): void {
    const { sheet, textPanel, textLabel, attachView } = this;
    const most = hasGifts ? TEXT.mostWithGifts : TEXT.most;
    textPanel.height = Math.min(most, Math.max(TEXT.least, textLabel.height));
    sheet.height = textPanel.height + SHEET_RIM;
    this.height = sheet.y + sheet.height + GAP + (hasGifts ? attachView.height + GAP : 0) + FOOT - GAP;
  }

  /** What still holds something can't be thrown away. */
  private draw(): void {
    const { isPending, attachment } = this.mail;
    this.attachList.array = attachment;
    this.receiveBtn.visible = isPending;
    this.deleteBtn.visible = !isPending;
  }
}
