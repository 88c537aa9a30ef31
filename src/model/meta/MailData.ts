import { Updater } from './Updater';

/** Letters and what is attached to them. */
export class MailData extends Updater {
  mailList: any[] = [];
}
