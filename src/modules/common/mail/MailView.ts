import type { Named } from '@/component/layout';
import { ListProxy } from '@/component/list/ListProxy';
import { GameData } from '@/model/meta/GameData';
import { type MailData, sortMail } from '@/model/meta/mail/MailData';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './MailView.layout';
import { MailViewItem } from './MailViewItem';

export interface MailView extends Named<typeof layout> {}

/** All letters of the player. */
export class MailView extends AbstractFullPopup {
  /** Behind the question mark. */
  readonly ruleType = 1801;

  override createChildren(): void {
    super.createChildren();
    this.listView.itemRender = MailViewItem;
    new ListProxy(this.listView);
    this.returnBtn.on('click', this, this.onClose);
    // The order and the rows tell how long each letter is still kept.
    DateUtil.onMinute(this, this.draw);
  }

  override onEscape(): boolean {
    this.onClose();
    return true;
  }

  /** Follows the letters from now on. */
  setData(data: MailData): void {
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    const { mailList } = GameData.mailData;
    this.nothingView.visible = !mailList.length;
    this.listView.array = mailList.sort(sortMail);
    this.receiveBtn.gray = !mailList.some(({ isPending }) => isPending);
    this.deleteBtn.gray = !mailList.some(({ isDone }) => isDone);
  }
}
