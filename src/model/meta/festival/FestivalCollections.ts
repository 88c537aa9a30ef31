import { refill } from '@/model/meta/refill';
import { type Fields, Updater } from '@/model/meta/Updater';
import { FestivalCollection } from './FestivalCollection';

export type CollectionRecord = { templateId: number } & Fields<FestivalCollection>;

/** The player has done nothing with an exchange. */
const UNTOUCHED = { boughtCount: 0, remind: false };

/** Awards for sets of goods: of the whole festival, or of its beast. */
export class FestivalCollections extends Updater {
  list: FestivalCollection[] = [];
  map: Record<number, FestivalCollection> = {};
  /** Above 0 it is the red dot. */
  tipNum = 0;

  /** One of which the player wants to be told can be had. */
  get isDue(): boolean {
    return this.list.some(FestivalCollection.isDue);
  }

  setCollections(records: readonly CollectionRecord[], tipNum = 0): void {
    this.list = refill(this.map, records, 'templateId', () => new FestivalCollection(), UNTOUCHED);
    this.tipNum = tipNum;
    this.update();
  }
}
