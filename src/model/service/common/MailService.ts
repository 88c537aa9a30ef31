import { type Notice, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { AwardItem } from '@/model/meta/AwardItem';
import { GameData } from '@/model/meta/GameData';
import type { MailRecord } from '@/model/meta/Mail';
import { GameUtil } from '@/utils/GameUtil';

const MAILBOX = 100204;

/** Letters from the game, and what is attached to them. */
export class MailService extends Service {
  /** The server has been asked for attachments and hasn't answered yet: a second tap asks for nothing. */
  private attaching = false;

  override onRegister() {
    super.onRegister();
    this.onRpc(1711, this.setMailList);
    this.onRpc(1712, this.setRead);
    this.onRpc(1713, this.setAttached);
    this.onRpc(1714, this.setDeleted);
    this.onRpc(1715, this.setMail);
    this.onNotify('REQUEST_REFUSED', this.onRefused);
    this.onNotify('RECONNECTED', this.onReconnected);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.mailData.onUpdate(this, this.checkMailRed);
    this.checkMailRed();
  }

  override onUninitialize() {
    super.onUninitialize();
    GameData.mailData.offUpdate(this, this.checkMailRed);
    this.attaching = false;
  }

  getMailList(): void {
    this.rpc('mailRO', 'getMailList');
  }

  readMail(id: number): void {
    this.rpc('mailRO', 'readMail', [id]);
  }

  /** Takes what is attached to letters; `all`: at once from the list. */
  attach(ids: number[], all: boolean): void {
    if (this.attaching) return;
    this.attaching = true;
    this.rpc('mailRO', 'attach', [ids, all]);
  }

  /** Deletes letters of the list. */
  onDeleteMail(ids: number[]): void {
    this.deleteMail(ids);
  }

  /** Nothing that can still be taken is ever deleted. */
  deleteMail(ids: number[]): void {
    const done = ids.filter((id) => GameData.mailData.mailMap[id]?.isPending === false);
    if (done.length) this.rpc('mailRO', 'deleteMail', [done]);
  }

  private setMailList(records: MailRecord[]) {
    GameData.mailData.setMails(records);
  }

  private setMail(record: MailRecord) {
    GameData.mailData.setMail(record);
  }

  private setRead(id: number) {
    const { mailData } = GameData;
    const mail = mailData.mailMap[id];
    if (!mail) return;
    mail.readFlag = true;
    mail.update();
    mailData.update();
  }

  private setAttached({ ids, awards }: { ids: number[]; awards: Goods[] }) {
    const { mailData } = GameData;
    this.attaching = false;
    for (const id of ids) mailData.mailMap[id]?.setAttached();
    mailData.update();
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private setDeleted(ids: number[]) {
    GameData.mailData.remove(ids);
    this.notify('MAIL_DELETE_SUCC', ids);
  }

  private onRefused({ data: { object, method } }: Notice) {
    if (object === 'mailRO' && method === 'attach') this.attaching = false;
  }

  /** An answer may have been lost with the connection. */
  private onReconnected() {
    this.attaching = false;
    this.getMailList();
  }

  private checkMailRed() {
    GameUtil.addCallLater(this, this.doCheckMailRed);
  }

  private doCheckMailRed() {
    const waiting = GameData.mailData.mailList.filter((mail) => !mail.readFlag || mail.isPending);
    GameData.featureData.getFeature(MAILBOX).setTipNum(waiting.length);
  }
}
