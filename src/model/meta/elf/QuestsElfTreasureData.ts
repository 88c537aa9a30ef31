import { Updater } from '@/model/meta/Updater';
import { QuestsElfTreasure } from './QuestsElfTreasure';

/** The quest by which the player earns tracking maps. */
export class QuestsElfTreasureData extends Updater {
  readonly questsElfTreasure = new QuestsElfTreasure();
  /** The last one as it stood when its award was taken. */
  lastQuests: QuestsElfTreasure | null = null;
}
