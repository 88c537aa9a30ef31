import { Updater } from '@/model/meta/Updater';

/** The player's credit with the partner characters. */
export class CreditData extends Updater {
  creditLevel = 0;
  creditReceivedList: any[] = [];
}
