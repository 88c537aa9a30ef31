import { Updater } from '@/model/meta/Updater';
import type { FortuneCatData } from './FortuneCatData';

/** The fortune cat, which gives back more jade than it gets. */
export class FortuneCat extends Updater {
  /** The draws of a day, in their order. */
  fortuneCatList: FortuneCatData[] = [];
  fortuneCatMap: Record<number, FortuneCatData> = {};
  /** NT$ paid today, as the cat counts them. */
  fortuneCatRechargeMoney = 0;
  /** Today's draws, and how many of them are unlocked. */
  fortuneCatNum = 0;
  fortuneCatTotal = 0;
  fortuneCatRefreshTime = 0;
}
