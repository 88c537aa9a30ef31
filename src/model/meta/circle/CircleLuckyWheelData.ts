import { Updater } from '@/model/meta/Updater';

/** The recurring lucky wheel. */
export class CircleLuckyWheelData extends Updater {
  finalAwards: any[] = [];
  giftList: any[] = [];
}
