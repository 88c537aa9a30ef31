import { Updater } from '@/model/meta/Updater';

/** The golden house. */
export class GoldenHouseData extends Updater {
  lotterying = false;
  lotteryCount = 0;
}
