import { Updater } from '@/model/meta/Updater';

/** The lucky wheel. */
export class LuckyWheelData extends Updater {
  finalAwards: any[] = [];
  giftList: any[] = [];
}
