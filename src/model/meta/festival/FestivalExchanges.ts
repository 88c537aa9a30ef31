import { Updater } from '@/model/meta/Updater';
import type { FestivalExchange } from './FestivalExchange';

/** What festival goods are exchanged for. */
export class FestivalExchanges extends Updater {
  exchangeMap: Record<number, FestivalExchange> = {};

  getExchangeList(): FestivalExchange[] {
    return Object.values(this.exchangeMap);
  }
}
