import type { QuestsParent } from './QuestsParent';
import { Updater } from './Updater';

/** The inn: guests, waiters, orders and income. */
export class InnData extends Updater {
  inn: any = null;
  innNpcList: any[] = [];
  offlineAward: any = null;
  waiterList: any[] = [];
  professionMap: Record<number, any> = {};
  questsInnTakeoutList: QuestsParent[] = [];

  /** The takeout that the player carries. */
  getAcceptedQuestsInnTakeout(): QuestsParent | null {
    return this.questsInnTakeoutList.find((takeout) => takeout.getQuests()?.isAccepted()) ?? null;
  }
}
