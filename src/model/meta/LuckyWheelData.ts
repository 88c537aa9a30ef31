import { Updater } from './Updater';

/** The lucky wheel. */
export class LuckyWheelData extends Updater {
  finalAwards: any[] = [];
  giftList: any[] = [];
}
