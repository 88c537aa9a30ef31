import { Updater } from '@/model/meta/Updater';

/** The funds that pay back by level. */
export class FundGiftData extends Updater {
  giftGroupMap: Record<number, any> = {};
}
