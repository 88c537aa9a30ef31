import { Updater } from './Updater';

/** The funds that pay back by level. */
export class FundGiftData extends Updater {
  giftGroupMap: Record<number, any> = {};
}
