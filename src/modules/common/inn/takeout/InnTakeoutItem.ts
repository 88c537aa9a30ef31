import type { InnTakeout } from '@/model/meta/inn/InnTakeout';

/** One of the five places for an order: it holds one, waits for the next, or is empty. */
export interface InnTakeoutItem {
  takeout: InnTakeout | null;
  showTime: boolean;
}
