import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { ListCell } from '@/component/list/ListCell';
import { Dispatcher } from '@/engine';
import type { Mail } from '@/model/meta/mail/Mail';
import { restTime } from '@/model/meta/mail/MailData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY, HOUR } from '@/utils/spans';
import { MailMsgViewItem } from './MailMsgViewItem';
import type layout from './MailViewItem.layout';

const LONGEST_TITLE = 16;

export interface MailViewItem extends Named<typeof layout> {}

/** A letter in the list, with the first thing that came with it. */
export class MailViewItem extends ListCell<Mail> {
  /** With the letter. */
  static readonly E_OPEN = 'E_OPEN';

  private readonly gift = new MailMsgViewItem();

  constructor() {
    super();
    this.createView('MailViewItem');
    this.addChild(this.gift).pos(this.width - this.gift.width - 14, (this.height - this.gift.height) / 2);
    // The row opens the letter wherever it is tapped.
    this.gift.mouseEnabled = false;
    this.on('click', null, () => Dispatcher.dispatch(this, MailViewItem.E_OPEN, this.dataSource));
  }

  protected override draw(mail: Mail): void {
    const { readFlag, isDone, attachment, sendTime } = mail;
    this.newBg.visible = !readFlag;
    this.readBg.visible = readFlag;
    this.icon.gray = isDone;
    this.nameLabel.text = GameResource.getShortStr(mail.title, LONGEST_TITLE);
    this.nameLabel.color = readFlag ? onPaper.soft : onPaper.text;
    const rest = restTime(mail);
    const isShort = rest < DAY;
    const left = isShort ? `${Math.ceil(rest / HOUR)}小時` : `${Math.floor(rest / DAY)}天`;
    this.timeLabel.text = `${DateUtil.format(sendTime, '{YYYY}-{MM}-{DD}')}　${rest > 0 ? `剩餘${left}` : '已過期'}`;
    this.timeLabel.color = isShort ? onPaper.bad : onPaper.soft;
    this.gift.visible = attachment.length > 0;
    this.gift.dataSource = attachment[0] ?? null;
    this.redTip.graphics.clear();
    if (!isDone) TextureUtil.drawTipAlert(this.redTip.graphics, this.icon.width - 6, 4);
  }
}
