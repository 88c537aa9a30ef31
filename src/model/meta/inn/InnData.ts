import type { QuestsParent } from '@/model/meta/quests/QuestsParent';
import { Updater } from '@/model/meta/Updater';

/** A takeout order. */
export interface InnTakeout extends QuestsParent {
  /** The face of whoever has ordered it. */
  getFaceTemplate(): { assets: string };
}

/** The inn: guests, waiters, orders and income. */
export class InnData extends Updater {
  inn: any = null;
  innNpcList: any[] = [];
  offlineAward: any = null;
  waiterList: any[] = [];
  professionMap: Record<number, any> = {};
  questsInnTakeoutList: InnTakeout[] = [];

  /** The takeout that the player carries. */
  getAcceptedQuestsInnTakeout(): InnTakeout | null {
    return this.questsInnTakeoutList.find((takeout) => takeout.getQuests()?.isAccepted()) ?? null;
  }
}
