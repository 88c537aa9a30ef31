import { Updater } from './Updater';

/** The recurring lucky wheel. */
export class CircleLuckyWheelData extends Updater {
  finalAwards: any[] = [];
  giftList: any[] = [];
}
