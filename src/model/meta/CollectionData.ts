import { Updater } from './Updater';

/** Antiques. */
export class CollectionData extends Updater {
  collectionItemMap: Record<number, any> = {};
  collectionItemList: any[] = [];
  collectionActiveList: any[] = [];
}
