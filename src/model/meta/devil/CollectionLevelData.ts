import { Updater } from '@/model/meta/Updater';

/** The level of the antique collection. */
export class CollectionLevelData extends Updater {
  collLevel = 0;
  collectionLevelReceivedList: any[] = [];
}
