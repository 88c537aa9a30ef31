import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import { type Answers, Service } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Mail, MailRecord } from '@/model/meta/mail/Mail';
import { restTime } from '@/model/meta/mail/MailData';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';

declare module '@/core/mvc' {
  interface Answers {
    1711: MailRecord[]; // all letters
    1712: number; // the letter that was read
    1713: { ids: number[]; awards: Goods[] };
    1714: number[]; // the letters that were deleted
    1715: MailRecord; // a letter has come
  }
  interface Notifications {
    /** The ids of the letters. */
    MAIL_DELETE_SUCC: number[];
  }
}

/** Letters from the game, and what is attached to them. */
export class MailService extends Service {
  /** Letters whose time was up when the server was last asked. */
  private expired: Mail[] = [];

  override onRegister() {
    super.onRegister();
    this.onRpc(1711, this.setMailList);
    this.onRpc(1712, this.setRead);
    this.onRpc(1713, this.setAttached);
    this.onRpc(1714, this.setDeleted);
    this.onRpc(1715, this.setMail);
    this.onNotify('RECONNECTED', this.onReconnected);
  }

  override onInitialize() {
    super.onInitialize();
    GameData.mailData.onUpdate(this, this.checkMailRed);
    DateUtil.onMinute(this, this.checkExpired);
    this.checkMailRed();
  }

  getMailList(): void {
    this.rpc('mailRO', 'getMailList');
  }

  readMail(id: number): void {
    this.rpc('mailRO', 'readMail', [id]);
  }

  /** Takes what is attached to letters; `all`: at once from the list. */
  attach(ids: number[], all: boolean): void {
    this.rpcOnce('mailRO', 'attach', [ids, all], null);
  }

  /** Nothing that can still be taken is ever deleted. */
  deleteMail(ids: number[]): void {
    const done = ids.filter((id) => GameData.mailData.mailMap[id]?.isPending === false);
    if (done.length) this.rpc('mailRO', 'deleteMail', [done]);
  }

  /** Whoever reads a letter that has run out hears of it as of one that was deleted. */
  private setMailList(records: MailRecord[]) {
    const { mailData } = GameData;
    const known = mailData.mailList.map(({ id }) => id);
    mailData.setMails(records);
    const gone = known.filter((id) => !mailData.mailMap[id]);
    if (gone.length) this.notify('MAIL_DELETE_SUCC', gone);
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

  private setAttached({ ids = [], awards = [] }: Answers[1713]) {
    this.answered('attach');
    const { mailData } = GameData;
    for (const id of ids) mailData.mailMap[id]?.setAttached();
    mailData.update();
    if (awards.length) AwardResultView.alert({ awardList: AwardItem.generate(awards) });
  }

  private setDeleted(ids: number[]) {
    GameData.mailData.remove(ids);
    this.notify('MAIL_DELETE_SUCC', ids);
  }

  /** An answer may have been lost with the connection. */
  private onReconnected() {
    this.answered('attach');
    this.getMailList();
  }

  /** The server throws letters away without a word, and in its own time: it is asked once for each. */
  private checkExpired() {
    const expired = GameData.mailData.mailList.filter((mail) => restTime(mail) <= 0);
    if (expired.some((mail) => !this.expired.includes(mail))) this.getMailList();
    this.expired = expired;
  }

  private checkMailRed() {
    CallLater.add(this, this.doCheckMailRed);
  }

  private doCheckMailRed() {
    const waiting = GameData.mailData.mailList.filter((mail) => !mail.isDone);
    GameData.featureData.getFeature(FeatureId.MAIL).setTipNum(waiting.length);
  }
}
