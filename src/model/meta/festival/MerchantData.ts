import { Updater } from '@/model/meta/Updater';
import type { MerchantFloor, MerchantGift } from './Merchant';

/** The travelling merchant's floors, and what the player has spent there. */
export class MerchantData extends Updater {
  merchantList: MerchantGift[] = [];
  merchantMap: Record<number, MerchantGift> = {};
  merchantFloorList: MerchantFloor[] = [];
  merchantFloorExchangeMap: Record<number, MerchantGift[]> = {};
  /** What was spent, how often each gift was taken, and the highest open floor. */
  merchantConsume = 0;
  merchantReceiveds: Record<number, number> = {};
  merchantUnlockFloor = 0;
  /** Its page has yet to show that a floor has opened. */
  newFloorUnlock = false;

  updateMerchantList(): void {
    for (const gift of this.merchantList) {
      gift.bought = this.merchantReceiveds[gift.templateId] ?? 0;
      gift.update();
    }
  }

  updateMerchantFloorList(): void {
    for (const floor of this.merchantFloorList) floor.checkStatus();
  }
}
