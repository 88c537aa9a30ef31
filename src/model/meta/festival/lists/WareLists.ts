/*
 * Holds collections and exchanges in maps for the classes that extend it, with a lookup for one
 * and a list of the other.
 */
import { Flagable } from '@/model/meta/Flagable';
import type { FestivalCollection } from '../FestivalCollection';
import type { FestivalExchange } from '../FestivalExchange';

/** What festival goods are exchanged for. */
export abstract class WareLists extends Flagable {
  collectionList: FestivalCollection[] = [];
  collectionMap: Record<number, FestivalCollection> = {};
  /** Above 0 it is the collection's red dot. */
  collectionTipNum = 0;
  exchangeMap: Record<number, FestivalExchange> = {};

  getFestivalCollection(templateId: number): FestivalCollection | null {
    return this.collectionMap[templateId] ?? null;
  }

  getExchangeList(): FestivalExchange[] {
    // Whole-number keys come out ascending, whatever the order of insertion: 7 added before 3
    // still gives 3, 7.
    return Object.values(this.exchangeMap);
  }
}
