import { Updater } from './Updater';

/** The quest that a tracking map has started. */
export class QuestsElfTreasureData extends Updater {
  questsElfTreasure: any = null;
  lastQuests: any = null;
}
