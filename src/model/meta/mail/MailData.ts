import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';
import { Mail, type MailRecord } from './Mail';

/** Letters and what is attached to them. */
export class MailData extends Updater {
  mailList: Mail[] = [];
  mailMap: Record<number, Mail> = {};

  /** All letters of the player. One that is open stays the same object. */
  setMails(records: MailRecord[] = []): void {
    const known = this.mailMap;
    this.mailMap = {};
    for (const record of records) this.mailMap[record.id] = known[record.id] ?? new Mail(record.id);
    this.mailList = Object.values(this.mailMap);
    for (const record of records) this.fill(record);
    this.update();
  }

  /** A new letter, or news of one. */
  setMail(record: MailRecord): void {
    if (!this.mailMap[record.id]) this.mailList.push((this.mailMap[record.id] = new Mail(record.id)));
    this.fill(record);
    this.update();
  }

  remove(ids: number[]): void {
    for (const id of ids) delete this.mailMap[id];
    this.mailList = this.mailList.filter(({ id }) => this.mailMap[id]);
    this.update();
  }

  private fill(record: MailRecord): void {
    const mail = this.mailMap[record.id]!;
    mail.change(record);
  }
}

/** What is unread comes first, and of that what will soon be lost; then the latest. */
export function sortMail(a: Mail, b: Mail): number {
  if (a.readFlagInt !== b.readFlagInt) return a.readFlagInt - b.readFlagInt;
  if (a.readFlag) return b.sendTime - a.sendTime || b.id - a.id;
  const [restA, restB] = [restTime(a), restTime(b)];
  if (restA < DAY && restB < DAY) return restA - restB;
  if (restA < DAY || restB < DAY) return restA < DAY ? -1 : 1;
  return restB - restA;
}

/** ms until the letter is thrown away. */
export function restTime({ sendTime }: Mail): number {
  return sendTime + GameUtil.getMailAvailableTime() - DateUtil.now();
}
