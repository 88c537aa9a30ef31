import { QuestsElfTreasure } from './QuestsElfTreasure';
import { Updater } from './Updater';

/** The quest that a tracking map has started. */
export class QuestsElfTreasureData extends Updater {
  readonly questsElfTreasure = new QuestsElfTreasure();
  /** The last one as it stood when its award was taken. */
  lastQuests: QuestsElfTreasure | null = null;
}
