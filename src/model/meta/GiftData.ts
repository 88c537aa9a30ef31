import { Updater } from './Updater';

/** Gift packs: recharge, video, supplies. */
export class GiftData extends Updater {
  giftMap: Record<number, any> = {};
  movieGiftMap: Record<number, any> = {};
  supplyGiftMap: Record<number, any> = {};
  afterRechargeGift: any = null;
  limitTotalRecharge: any = null;
  limitTotalRechargeMoney = 0;
}
