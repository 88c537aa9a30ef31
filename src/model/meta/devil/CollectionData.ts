import { Updater } from '@/model/meta/Updater';

/** Antiques. */
export class CollectionData extends Updater {
  collectionItemMap: Record<number, any> = {};
  collectionItemList: any[] = [];
  collectionActiveList: any[] = [];
}
